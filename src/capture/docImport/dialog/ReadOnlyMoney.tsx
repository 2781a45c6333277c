import { useI18n } from '../../../locales/LocaleProvider'
import type { ReadOnlyAmount } from '../documentTypes'
import { Sheet } from './Sheet'

/** Whatever is not taken over is named, so that no amount goes missing. */
export function ReadOnlyMoney({ rows }: { rows: readonly ReadOnlyAmount[] }) {
  const { t } = useI18n()
  return (
    <Sheet title={t.docImportSectionReadOnlyMoney}>
      <dl className="px-3 py-1">
        {rows.map(({ label, value, note }, index) => (
          <div key={index} className="border-rule py-1.5 not-last:border-b">
            <div className="flex justify-between gap-3">
              <dt className="min-w-0 wrap-anywhere">{label}</dt>
              <dd className="whitespace-nowrap tabular-nums">{value}</dd>
            </div>
            {note && <p className="text-ink-soft text-xs">{note}</p>}
          </div>
        ))}
      </dl>
    </Sheet>
  )
}
