import { useI18n } from '../../../locales/LocaleProvider'
import type { ChainVerification } from '../../../storage/audit/verifyChain'
import { Notice } from '../../../ui/Notice'
import { fillPlaceholders } from '../../../utils/fillPlaceholders'

export function ChainStatus({ chain }: { chain: ChainVerification }) {
  const { t } = useI18n()
  const { valid, error, importedEntries, unexplainedBreaks } = chain
  if (error) {
    return (
      <Notice tone="error">
        {t.chainCheckError}: {error}
      </Notice>
    )
  }
  const count = (text: string, entries: number) =>
    entries > 0 && fillPlaceholders(text, { count: entries })
  const counts = [
    fillPlaceholders(t.chainWholeEntries, { count: chain.wholeEntries }),
    count(t.chainOrderedEntries, chain.orderedEntries),
    count(t.chainForeignEntries, importedEntries),
  ]
  const found = fillPlaceholders(t.chainBreaksFound, { count: unexplainedBreaks.length })
  return (
    <div role="status" className="space-y-2">
      <Notice tone={valid ? 'success' : 'warning'} title={valid ? t.chainAllValid : found}>
        {counts.filter(Boolean).join(' · ')}
      </Notice>
      {importedEntries > 0 && <p className="text-ink-soft text-sm">{t.historyFromElsewhereHint}</p>}
    </div>
  )
}
