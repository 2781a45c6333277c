import { BREAK_SHEETS } from './breakSheets'

/**
 * Shows a document as the sheets that the printer will make of it, fitted to the width of the view. A
 * tap brings it near. Its view can't be looked into from outside, so it tells by itself how far it
 * is scrolled and which keys are meant for the dialog around it.
 *
 * It is a text, the same in every build: the page's policy lets it run by its hash.
 */
export const SHEETS_SCRIPT = `(() => {${BREAK_SHEETS}
  const { top } = document.currentScript.dataset
  const tell = (message) => parent.postMessage(message, '*')

  const arrange = () => {
    // On a busy machine the page is read before its frame has a place on the screen.
    if (!document.body.offsetWidth) return requestAnimationFrame(arrange)
    document.body.style.zoom = 1
    document.querySelectorAll('.page').forEach(breakPage)
    const watermark = document.querySelector('.watermark')
    watermark?.remove()
    if (watermark) document.querySelectorAll('.page').forEach((page) => page.append(watermark.cloneNode(true)))
    fit()
    scrollTo(0, Number(top))
    addEventListener('scroll', () => tell(scrollY))
  }

  let isNear = false
  let zoom = 1
  const fit = () => {
    const { clientWidth } = document.documentElement
    zoom = isNear || !clientWidth ? 1 : Math.min(1, clientWidth / 820)
    document.body.style.zoom = zoom
  }
  // A slow phone shows the page for a moment before its fonts are there.
  fit()
  addEventListener('resize', fit)
  addEventListener('click', ({ clientX, clientY }) => {
    const before = zoom
    isNear = !isNear
    fit()
    const change = zoom / before
    scrollTo((scrollX + clientX) * change - clientX, (scrollY + clientY) * change - clientY)
  })
  addEventListener('keydown', (event) => {
    const isPrint = (event.ctrlKey || event.metaKey) && event.key === 'p'
    if (isPrint) event.preventDefault()
    if (isPrint || event.key === 'Escape') tell(isPrint ? 'print' : 'close')
  })
  // With another font the rows would break elsewhere.
  addEventListener('load', () => document.fonts.ready.then(arrange))
})()`
