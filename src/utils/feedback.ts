/**
 * Shows passing messages and yes-or-no questions; an empty title, as `words` gives for errors
 * already shown, raises no toast.
 */
export function toast(title: string, duration = 2000) {
  if (title)
    uni.showToast({ title, icon: 'none', duration })
}

/**
 * A dialog that fails to open counts as a no, so the caller isn't left waiting.
 */
export const ask = (content: string, title = '提示') =>
  new Promise<boolean>(resolve => uni.showModal({ title, content, success: ({ confirm }) => resolve(confirm), fail: () => resolve(false) }))
