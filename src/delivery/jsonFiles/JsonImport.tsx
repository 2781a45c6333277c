import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { FileButton } from '../../ui/FileButton'
import { importJson, tellFailure } from './jsonFiles'

type Props = { size?: 'sm' }

/** Takes in jobs and invoices that were kept as a file, or come from another device. */
export function JsonImport({ size }: Props) {
  const { t } = useI18n()
  const [isBusy, setBusy] = useState(false)
  async function take([file]: File[]) {
    if (!file) return
    setBusy(true)
    await tellFailure(t.importieren, () => importJson(file))
    setBusy(false)
  }
  return (
    <FileButton size={size} title={t.jsonFiles} accept=".json" busy={isBusy} onFiles={take}>
      {t.importieren}
    </FileButton>
  )
}
