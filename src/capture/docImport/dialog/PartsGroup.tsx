/*
 * Shows the parts already in the job struck through, and below them the parts of the document that
 * take their place. A checkbox at the end decides through choose whether the prices come along;
 * the children stand between the list and this checkbox.
 */
import type { ReactNode } from 'react'
import { useI18n } from '../../../locales/LocaleProvider'
import { Checkbox } from '../../../ui/Checkbox'
import type { PartsPlan } from '../plan/importPlan'
import { Money } from './MoneyGroup'
import type { Review } from './useDocumentImport'

type Props = { teile: PartsPlan; review: Review; children?: ReactNode }

/** The list of damaged parts, which the document replaces as a whole. */
export function PartsGroup({ teile, review: { job, choose }, children }: Props) {
  const { t } = useI18n()
  const { incoming, existing, importPrices } = teile
  // A price of null is reported as missing, and so is every price while importPrices is off, but a
  // price of 0 is written as an amount. Incoming lines are keyed by their text and have to differ
  // from each other, while existing ones are keyed by index and may repeat.
  return (
    <div className="grid gap-1">
      <h4 className="font-semibold">{t.beschaedigteTeile}</h4>
      {existing.length > 0 && (
        <div>
          <p className="text-ink-soft text-xs font-medium">{t.docImportFremdReplaced}</p>
          <ul className="text-ink-soft line-through">
            {existing.map((line, index) => (
              <li key={index} className="py-0.5 wrap-anywhere">
                {line}
              </li>
            ))}
          </ul>
        </div>
      )}
      <ul>
        {incoming.map(({ line, price }) => (
          <li key={line} className="flex items-baseline gap-3 py-0.5">
            <span className="min-w-0 flex-1 wrap-anywhere">{line}</span>
            {importPrices && price !== null ? (
              <Money amount={price} job={job} />
            ) : (
              <span className="text-ink-soft">{t.docImportNoPrice}</span>
            )}
          </li>
        ))}
      </ul>
      {children}
      <Checkbox
        label={t.docImportTeileWithPrices}
        hint={t.docImportTeileWithoutPricesHint}
        checked={importPrices}
        onChange={(isOn) => choose((now) => ({ ...now, importPrices: isOn }))}
      />
    </div>
  )
}
