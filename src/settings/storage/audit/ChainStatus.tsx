/*
 * Tells the outcome of a check in one notice: green when the chain is valid, otherwise a warning
 * with the number of unexplained breaks as its title.
 */
import { useI18n } from '../../../locales/LocaleProvider'
import { writeCount } from '../../../locales/writeCount'
import type { ChainVerification } from '../../../storage/audit/verifyChain'
import { Notice } from '../../../ui/Notice'

export function ChainStatus({ chain }: { chain: ChainVerification }) {
  const { t } = useI18n()
  const { valid, error, importedEntries, unexplainedBreaks } = chain
  // A check that failed has no counts worth reading, so the error stands alone and comes before
  // them.
  if (error) {
    return (
      <Notice tone="error">
        {t.chainCheckError}: {error}
      </Notice>
    )
  }
  const { wholeEntries, orderedEntries } = chain
  // The whole entries are told even at 0, the other two kinds from 1 on. Below that their place
  // holds false, which the filter takes out before the parts are joined.
  const counts = [
    writeCount(t, 'chainWholeEntries', wholeEntries),
    orderedEntries > 0 && writeCount(t, 'chainOrderedEntries', orderedEntries),
    importedEntries > 0 && writeCount(t, 'chainForeignEntries', importedEntries),
  ]
  const found = writeCount(t, 'chainBreaksFound', unexplainedBreaks.length)
  return (
    <div role="status" className="space-y-2">
      <Notice tone={valid ? 'success' : 'warning'} title={valid ? t.chainAllValid : found}>
        {counts.filter(Boolean).join(' · ')}
      </Notice>
      <p className="text-ink-soft text-sm">{t.chainChecksHistory}</p>
      {importedEntries > 0 && <p className="text-ink-soft text-sm">{t.historyFromElsewhereHint}</p>}
    </div>
  )
}
