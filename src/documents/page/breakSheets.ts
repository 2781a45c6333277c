/** Parts a page where the printer will. The beginning of scripts that documents bring along. */
export const BREAK_SHEETS = `
  const boxOf = (part) => part.getBoundingClientRect()

  // Gives what lies below the limit in a copy of its box, or nothing when it can't be parted.
  const cut = (box, limit) => {
    const parts = [...box.children]
    const first = box.tHead ? 1 : 0
    let index = parts.findIndex((part) => boxOf(part).bottom > limit)
    if (index < first) return undefined
    const below = parts[index].matches('section, .rows, .rows tbody') && cut(parts[index], limit)
    if (below) index += 1
    else while (index > first && getComputedStyle(parts[index - 1]).breakAfter === 'avoid') index -= 1
    if (index === first) return undefined
    const rest = box.cloneNode(false)
    if (box.tHead) rest.append(box.tHead.cloneNode(true))
    if (below) rest.append(below)
    rest.append(...parts.slice(index))
    return rest
  }

  // Where the footer begins on the first sheet of a page. A printer's sheet has whole pixels.
  const footOf = (page) => {
    const { top, width } = boxOf(page)
    return top + Math.ceil((width * 297) / 210) - boxOf(page.querySelector('.sheet-foot')).height
  }

  const breakSheet = (page) => {
    const body = page.querySelector('.sheet-body')
    if (!body) return [page]
    const rest = cut(body, footOf(page))
    if (!rest) return [page]
    const next = page.cloneNode(true)
    next.style.paddingTop = 0
    next.querySelector('.sheet-body').replaceWith(rest)
    for (const part of [...next.children]) if (!part.matches('.sheet')) part.remove()
    page.after(next)
    return [page, ...breakSheet(next)]
  }

  // Gives the sheets that the page has become. Columns keep their widths on all of them.
  const breakPage = (page) => {
    const headings = [...page.querySelectorAll('.rows th')]
    const widths = headings.map((heading) => boxOf(heading).width)
    headings.forEach((heading, index) => (heading.style.width = widths[index] + 'px'))
    return breakSheet(page)
  }
`
