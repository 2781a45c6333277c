/*
 * Lists amounts of the document for information only, each with its label and, where there is one,
 * a note below; nothing here can be chosen or changed.
 */
import { useI18n } from '../../../locales/LocaleProvider'
import type { ReadOnlyAmount } from '../documentTypes'
import { Sheet } from './Sheet'

/** Whatever is not taken over is named, so that no amount goes missing. */
export function ReadOnlyMoney({ rows }: { rows: readonly ReadOnlyAmount[] }) {
  const { t } = useI18n()
  // The value is printed as it comes, without the currency formatting of the job. The index is the
  // key, so equal labels may occur more than once.
  return (
    <Sheet title={t.docImportSectionReadOnlyMoney}>
      <dl className="px-3 py-1">
        {rows.map(({ label, value, note }, index) => (
          <div
            key={index}
            className="border-rule grid grid-cols-[1fr_auto] gap-x-3 py-1.5 not-last:border-b"
          >
            <dt className="min-w-0 wrap-anywhere">{label}</dt>
            <dd className="whitespace-nowrap tabular-nums">{value}</dd>
            {note && <dd className="text-ink-soft col-span-full text-xs">{note}</dd>}
          </div>
        ))}
      </dl>
    </Sheet>
  )
}
