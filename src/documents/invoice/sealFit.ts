/**
 * Where the letter ends on its first page, the seal takes the middle of the free space above the
 * footer, and is made smaller rather than driving the end of the letter to another page. Lengths are
 * measured on a sheet of 210 mm, however wide the view is.
 *
 * It is a text, the same in every build: the page's policy lets it run by its hash.
 */
export const SEAL_FIT_SCRIPT = `(() => {
  const fit = () => {
    // A preview may be read before its frame has a place on the screen.
    if (!document.body.offsetWidth) return requestAnimationFrame(fit)
    const page = document.querySelector('.page')
    const seal = document.querySelector('.seal')
    const { width } = page.style
    page.style.width = '210mm'
    try {
      place(page, seal)
    } finally {
      page.style.width = width
    }
  }
  const place = (page, seal) => {
    const { top, width } = page.getBoundingClientRect()
    const sheet = (width * 297) / 210
    const footer = page.querySelector('.sheet-foot').offsetHeight
    const bottom = top + sheet - footer - (sheet * 6) / 297
    const words = seal.previousElementSibling.getBoundingClientRect()
    if (words.bottom > bottom) return
    const room = bottom - words.top
    if (room < (sheet * 15) / 297) seal.style.display = 'none'
    else if (seal.offsetHeight > room) seal.style.maxHeight = room + 'px'
    else seal.style.top = (room - seal.offsetHeight) / 2 + 'px'
  }
  if (document.readyState === 'complete') fit()
  else addEventListener('load', fit)
})()`
