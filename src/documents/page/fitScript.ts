import { BREAK_SHEETS } from './breakSheets'

/**
 * Nobody wants another sheet for a greeting: what a page lacks to do without it is taken from the
 * gaps. A seal takes the middle of the free space beside and below the signature, and is made
 * smaller rather than driving the end of a letter to another sheet.
 *
 * It is a text, the same in every build: the page's policy lets it run by its hash.
 */
export const FIT_SCRIPT = `(() => {${BREAK_SHEETS}
  const LEAST_AIR = 0.4

  const countSheets = (page, air) => {
    const copy = page.cloneNode(true)
    copy.style.setProperty('--air', air)
    page.after(copy)
    const sheets = breakPage(copy)
    sheets.forEach((sheet) => sheet.remove())
    return sheets.length
  }

  const tighten = (page) => {
    // To part a long list again and again takes seconds, and one sheet of many is no loss.
    if (page.offsetHeight > 8 * page.offsetWidth) return
    const usual = countSheets(page, 1)
    if (usual === 1 || countSheets(page, LEAST_AIR) === usual) return
    let air = LEAST_AIR
    for (let step = (1 - air) / 2; step > 0.01; step /= 2) {
      if (countSheets(page, air + step) < usual) air += step
    }
    page.style.setProperty('--air', air)
  }

  const placeSeal = (seal) => {
    const page = seal.closest('.page')
    const millimetre = boxOf(page).width / 210
    const foot = footOf(page)
    const words = boxOf(seal.previousElementSibling)
    if (words.bottom > foot) return
    const room = foot - 6 * millimetre - words.top
    if (room < 15 * millimetre) seal.style.display = 'none'
    else if (seal.offsetHeight > room) seal.style.maxHeight = room + 'px'
    else seal.style.top = (room - seal.offsetHeight) / 2 + 'px'
  }

  const fit = () => {
    // A preview may be read before its frame has a place on the screen.
    if (!document.body.offsetWidth) return requestAnimationFrame(fit)
    document.body.style.zoom = 1
    const printed = document.querySelector('[media=print]')
    if (printed) printed.media = 'all'
    const seal = document.querySelector('.seal')
    // It keeps its place beside the words, and needs none below them.
    if (seal) seal.style.marginBottom = -seal.offsetHeight + 'px'
    document.querySelectorAll('.page:not(.photo-page)').forEach(tighten)
    if (seal) placeSeal(seal)
    if (printed) printed.media = 'print'
  }
  // With another font the lines would break elsewhere.
  addEventListener('load', () => document.fonts.ready.then(fit))
})()`
