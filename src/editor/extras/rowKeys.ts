import type { KeyboardEvent, MouseEvent } from 'react'

/** Enter leads from the name of a row to what it costs, and from there to the name of the next one. */
export function focusLastPrice(place: HTMLElement | null) {
  const prices = place?.querySelectorAll<HTMLElement>('[data-row-price]')
  const row = prices?.item(prices.length - 1)?.closest('li')
  row?.querySelector<HTMLElement>('[data-row-price]')?.focus()
}

export function goOnToNextRow(event: KeyboardEvent<HTMLElement>) {
  if (event.key !== 'Enter') return
  const section = event.currentTarget.closest('section')
  section?.querySelector<HTMLElement>('[data-add-row]')?.focus()
}

/** From a chip that was just switched on. Under a finger the keyboard would jump up at each of them. */
export function goToPrice({ nativeEvent, currentTarget: chip }: MouseEvent<HTMLElement>) {
  const isByMouse = nativeEvent instanceof PointerEvent && nativeEvent.pointerType === 'mouse'
  const isOn = () => chip.ariaPressed === 'true'
  if (!isByMouse || isOn()) return
  requestAnimationFrame(
    () => isOn() && focusLastPrice(chip.closest('li') ?? chip.closest('section')),
  )
}
