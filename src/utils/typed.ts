/** The text that an input or text area of the shell reports. */
export const typed = (event: unknown) => (event as { detail: { value: string } }).detail.value
