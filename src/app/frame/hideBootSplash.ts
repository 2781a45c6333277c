const FADE_MS = 320
const LATEST_MS = 6000

/**
 * The splash goes once the first screen is painted, with the question that it begins with, if any: else
 * something could be opened before it. Frames of a background tab may never come, so a timer helps.
 */
export function hideBootSplash() {
  const splash = document.getElementById('boot-splash')
  if (!splash) return
  const hide = () => {
    if (splash.classList.contains('boot-splash-fading')) return
    splash.classList.add('boot-splash-fading')
    setTimeout(() => splash.remove(), FADE_MS)
  }
  const hideWhenReady = () => {
    const isAsking = document.querySelector('[data-dialog-loading]') !== null
    if (isAsking && splash.isConnected) requestAnimationFrame(hideWhenReady)
    else hide()
  }
  requestAnimationFrame(() => requestAnimationFrame(hideWhenReady))
  setTimeout(hide, LATEST_MS)
}
