import { useState } from 'react'
import { showConfirm } from '../../../app/dialogs/confirm'
import { useI18n } from '../../../locales/LocaleProvider'
import { Button } from '../../../ui/Button'
import { fillWorkFolder } from '../../../vault/seeding/fillWorkFolder'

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
    <div className="border-rule flex flex-wrap items-center gap-3 border-t pt-3">
      <div className="min-w-0 flex-1 basis-64">
        <p>{t.vaultRebuildTitle}</p>
        <p className="text-ink-soft text-xs">{t.vaultRebuildDescription}</p>
      </div>
      <Button busy={isRunning} onClick={rebuild}>
        {t.vaultRebuildButton}
      </Button>
    </div>
  )
}
