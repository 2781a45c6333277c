/** Comes when the window has nothing to do. Some browsers don't tell. */
export const idleMoment = () =>
  new Promise<void>((resolve) => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(() => resolve())
    else setTimeout(resolve)
  })
