/**
 * For the chosen one of a line of buttons that not all have room on the phone: brings it into sight.
 * The page itself stays where it is.
 */
export function showInStrip(chosen: HTMLElement | null) {
  // Measured at once, a long list below would be laid out twice.
  const frame = requestAnimationFrame(() => {
    const strip = chosen?.parentElement
    if (!strip) return
    const middle = chosen.offsetLeft - strip.offsetLeft + chosen.offsetWidth / 2
    strip.scrollTo({ left: middle - strip.clientWidth / 2, behavior: 'smooth' })
  })
  return () => cancelAnimationFrame(frame)
}
