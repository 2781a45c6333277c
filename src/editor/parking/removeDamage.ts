import type { ParkDamageItem } from '../../engine/parking/parkItems'
import type { TextTable } from '../../locales/types'
import { showToast } from '../../ui/toasts'
import { removeItems } from './changeParkJob'

/** Nobody is asked before; a slip is taken back afterwards. */
export function removeDamage(
  name: string,
  isMeant: (item: ParkDamageItem) => boolean,
  t: TextTable,
) {
  const restore = removeItems(isMeant)
  const text = t.parkDamageRemoved.replace('{bauteil}', () => name)
  showToast({ text, action: { label: t.vaultScanUndo, onClick: restore } })
  // The keyboard goes on where the next damage is added.
  document.querySelector<HTMLElement>('[data-add-damage]')?.focus({ preventScroll: true })
}
