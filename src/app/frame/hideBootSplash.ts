import { isDialogAwaited } from '../../ui/isLayerOpen'

const FADE_MS = 320
const LATEST_MS = 6000
const LOOK_AGAIN_MS = 50
const MOST_PATIENCE_MS = 20_000

/**
 * The splash goes once the first screen is painted, and with it the question that it begins with, if
 * any: else something else could be opened before it. Frames of a background tab may never come, so a
 * timer helps.
 */
export function hideBootSplash() {
  const splash = document.getElementById('boot-splash')
  if (!splash) return
  const patienceEnds = performance.now() + MOST_PATIENCE_MS
  const hide = () => {
    if (splash.classList.contains('boot-splash-fading')) return
    if (isDialogAwaited() && performance.now() < patienceEnds) {
      setTimeout(hide, LOOK_AGAIN_MS)
      return
    }
    splash.classList.add('boot-splash-fading')
    setTimeout(() => splash.remove(), FADE_MS)
  }
  requestAnimationFrame(() => requestAnimationFrame(hide))
  setTimeout(hide, LATEST_MS)
}
