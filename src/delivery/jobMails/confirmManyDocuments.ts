/*
 * Asks the user before a mail with many documents is put together: 5 pass unasked, 6 bring up a
 * warning whose answer decides whether to go on.
 */
import { showConfirm } from '../../dialogs/confirm'
import { currentTexts } from '../../storage/stores/currentTexts'
import { fillPlaceholders } from '../../utils/fillPlaceholders'

/** More than so many are rarely meant. */
const USUAL_DOCUMENTS = 5

export async function confirmManyDocuments(count: number) {
  if (count <= USUAL_DOCUMENTS) return true
  const t = currentTexts()
  return showConfirm({
    title: t.hinweis,
    message: fillPlaceholders(t.emailBulkWarnMany, { Anzahl: count }),
    confirmLabel: t.weiter,
    variant: 'warning',
  })
}
