/** Comes when the window has nothing to do, or in the end all the same. Some browsers don't tell. */
export const idleMoment = (options?: IdleRequestOptions) =>
  new Promise<void>((resolve) => {
    if ('requestIdleCallback' in globalThis) requestIdleCallback(() => resolve(), options)
    else setTimeout(resolve)
  })
