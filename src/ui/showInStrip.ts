/** As much of the one before stays in sight, which tells that there is more. */
const PEEK = 48

/**
 * For the chosen one of a line of buttons that not all have room on the phone: brings it into sight.
 * The page itself stays where it is.
 */
export function showInStrip(chosen: HTMLElement | null) {
  // Measured at once, a long list below would be laid out twice.
  const frame = requestAnimationFrame(() => {
    const strip = chosen?.parentElement
    if (!strip) return
    const left = chosen.offsetLeft - strip.offsetLeft - PEEK
    strip.scrollTo({ left, behavior: 'smooth' })
  })
  return () => cancelAnimationFrame(frame)
}
