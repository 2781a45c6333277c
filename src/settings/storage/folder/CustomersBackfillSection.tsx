/*
 * Takes over the customers when somebody asks for it and reports the result in a dialog.
 */
import { useState } from 'react'
import { showAlert, showGoodNews } from '../../../dialogs/notice'
import { useI18n } from '../../../locales/LocaleProvider'
import { runCustomersBackfill } from '../../../storage/contacts/runCustomersBackfill'
import { Button } from '../../../ui/Button'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'
import { ActionRow } from './ActionRow'

/** For a device that has not taken over the customers by itself. */
export function CustomersBackfillSection() {
  const { t } = useI18n()
  const [isRunning, setRunning] = useState(false)
  async function run() {
    setRunning(true)
    // Whether the folder could be read decides first: if not, the failure is told whatever the
    // other two values say. Otherwise changed picks the text, and the number of merged customers
    // fills its placeholder n.
    const { merged: n, changed, vaultReadOk } = await runCustomersBackfill()
    const text = changed ? t.customersBackfillSuccess : t.customersBackfillNoChange
    if (vaultReadOk) showGoodNews(fillPlaceholders(text, { n }))
    else showAlert(t.customersBackfillFailed)
    setRunning(false)
  }
  return (
    <ActionRow title={t.customersBackfillButton} hint={t.customersBackfillHint}>
      <Button busy={isRunning} onClick={run}>
        {t.customersBackfillRunButton}
      </Button>
    </ActionRow>
  )
}
