/** What an event of the shell's elements carries. */
export const detail = <T>(event: unknown) => (event as { detail: T }).detail
/** The text of an input or text area. */
export const typed = (event: unknown) => detail<{ value: string }>(event).value
