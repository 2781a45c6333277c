const GOING_ON = ['pointerdown', 'wheel', 'keydown'] as const

/**
 * For the content of a folded section: one that is opened at the lower edge grows until it has read all it
 * shows, or somebody goes on.
 */
export function keepInView(content: HTMLElement | null) {
  if (!content) return undefined
  const section = content.closest('section')
  const growth = new ResizeObserver(() => section?.scrollIntoView({ block: 'nearest' }))
  growth.observe(content)
  const stop = () => growth.disconnect()
  for (const input of GOING_ON) addEventListener(input, stop, { once: true, capture: true })
  return stop
}
