/** On a phone the keyboard waits until it is asked for. */
export function goToDamage(id: string) {
  // The row is drawn, and a dialog has given the focus back.
  queueMicrotask(() => {
    const places = [...document.querySelectorAll<HTMLElement>('[data-damage]')]
    const place = places.find(({ dataset }) => dataset.damage === id)
    place?.scrollIntoView({ block: 'nearest' })
    const hasKeyboard = matchMedia('(pointer: fine)').matches
    const goal = hasKeyboard
      ? place?.querySelector<HTMLElement>('[data-column]')
      : place?.closest('li')?.querySelector('button')
    goal?.focus({ preventScroll: true })
  })
}
