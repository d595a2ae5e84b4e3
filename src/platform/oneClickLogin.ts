/** Closes the carrier's sign-in view, if it is open. */
export function closeOneClickLogin() {
  // #ifdef APP-PLUS
  uni.closeAuthView()
  // #endif
}
