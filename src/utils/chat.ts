/**
 * The chat's places in the life of the app. The client that holds the connection is not part
 * of the app yet: everything here is ready to be called and does nothing.
 */

/** Signs the shop's chat account in: after launch, sign-in and a switch of the shop. */
export async function joinChat() {}

/** Incoming messages raise a notice while the app is in the background. */
export function chatInBackground(_hidden: boolean) {}

/** Messages of buyers that nobody has read. */
export const unreadChats = () => 0

/** False while the chat account still connects: `unreadChats` is not known then. */
export const chatReady = () => true

/** Calls back whenever `unreadChats` has changed. */
export function onUnreadChats(_changed: () => void) {}
