import { FileInput } from 'lucide-react'
import { openDocImport } from '../../capture/docImport/docImportTarget'
import { useIsImportOffered } from '../../capture/docImport/isImportOffered'
import { useI18n } from '../../locales/LocaleProvider'
import { Button } from '../../ui/Button'

/** For whoever has the damage from another program. */
export function ImportEstimateButton() {
  const { t } = useI18n()
  return (
    useIsImportOffered() && (
      <Button variant="ghost" size="sm" icon={FileInput} onClick={() => openDocImport()}>
        {t.docImportButton}
      </Button>
    )
  )
}
