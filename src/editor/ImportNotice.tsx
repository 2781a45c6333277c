import { undoImport, useUnsavedImport } from '../capture/docImport/appliedImports'
import { useI18n } from '../locales/LocaleProvider'
import { Button } from '../ui/Button'
import { Notice } from '../ui/Notice'
import { fillPlaceholders } from '../utils/fillPlaceholders'

/** Until the job is saved, an import can be taken back, whatever was entered since. */
export function ImportNotice() {
  const { t } = useI18n()
  const applied = useUnsavedImport()
  if (!applied) return null
  const { panelsWritten, flagsSet, conflictsKept } = applied.summary
  return (
    <Notice
      title={t.docImportUndoBannerTitle}
      action={
        <Button size="sm" onClick={() => void undoImport()}>
          {t.docImportUndoBannerAction}
        </Button>
      }
    >
      {fillPlaceholders(t.docImportUndoBannerCounts, {
        panels: panelsWritten,
        flags: flagsSet,
        kept: conflictsKept,
      })}
    </Notice>
  )
}
