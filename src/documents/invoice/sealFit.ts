/**
 * Shrinks the seal so that it never runs into the footer, and centres it in the room that is left.
 * The lengths are measured on a sheet of 210 mm, however wide the view is.
 *
 * It is a text, the same in every build: the page's policy lets it run by its hash.
 */
export const SEAL_FIT_SCRIPT = `(() => {
  const fit = () => {
    const page = document.querySelector('.page')
    const seal = document.querySelector('.seal')
    if (!page || !seal) return
    const { width } = page.style
    page.style.width = '210mm'
    try {
      place(page, seal)
    } finally {
      page.style.width = width
    }
  }
  const heightOf = (selector) => document.querySelector(selector)?.getBoundingClientRect().height ?? 0
  const place = (page, seal) => {
    const sheet = (page.getBoundingClientRect().width * 297) / 210
    if (!sheet) return
    const first = sheet - heightOf('.sheet-foot')
    const further = Math.max(1, first - heightOf('.sheet-top'))
    const box = seal.getBoundingClientRect()
    const top = box.top + scrollY
    const index = top < first ? 0 : 1 + Math.floor((top - first) / further)
    const bottom = first + index * further - (sheet * 6) / 297
    const overflow = Math.max(0, top + box.height - bottom)
    const height = box.height - overflow
    if (overflow > 0 && height < (sheet * 15) / 297) {
      seal.style.display = 'none'
      return
    }
    if (overflow > 0) seal.style.maxHeight = height + 'px'
    const slack = bottom - top - height
    if (slack > 0) seal.style.marginTop = slack / 2 + 'px'
  }
  if (document.readyState === 'complete') fit()
  else addEventListener('load', fit)
})()`
