import { useState } from 'react'
import { showConfirm } from '../../../dialogs/confirm'
import { useI18n } from '../../../locales/LocaleProvider'
import { Button } from '../../../ui/Button'
import { fillWorkFolder } from '../../../vault/seeding/fillWorkFolder'
import { ActionRow } from './ActionRow'

/** For a folder that was emptied, damaged or set up anew. */
export function VaultRebuildSection() {
  const { t } = useI18n()
  const [isRunning, setRunning] = useState(false)
  async function rebuild() {
    const isWanted = await showConfirm({
      title: t.vaultRebuildConfirmTitle,
      message: t.vaultRebuildConfirm,
      variant: 'info',
      confirmLabel: t.vaultRebuildConfirmButton,
    })
    if (!isWanted) return
    setRunning(true)
    await fillWorkFolder().finally(() => setRunning(false))
  }
  return (
    <ActionRow title={t.vaultRebuildTitle} hint={t.vaultRebuildDescription}>
      <Button busy={isRunning} onClick={rebuild}>
        {t.vaultRebuildButton}
      </Button>
    </ActionRow>
  )
}
