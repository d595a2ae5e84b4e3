/**
 * A device brings the engine of its editing area along; a browser would fetch it from a
 * foreign host. Tells whether pictures can be resized in place.
 */
export async function prepareEditor(): Promise<boolean> {
  // #ifdef APP-PLUS
  return true
  // #endif
  // #ifndef APP-PLUS
  const { default: Quill } = await import('quill/dist/quill.min.js')
  // the area asks for a highlighter too, which only its code blocks would use
  Object.assign(window, { Quill, hljs: {} })
  return false
  // #endif
}
