/*
 * Takes a case through its billing: amounts first, then the button that creates the invoices, then
 * issuing or discarding the drafts, and at last cancelling. Which buttons show depends on
 * billing.state, and the step never changes it itself. It calls the invoicing functions and then
 * refresh, so that the parent can hand in new facts. All of them share one busy state and one
 * place for a failure.
 */
import { getCurrencyFormat } from '../../engine/currencies'
import { formatMoney } from '../../engine/format'
import { issueInvoice } from '../../invoicing/issuing/issueInvoice'
import { createSplitInvoices } from '../../invoicing/split/createSplitInvoices'
import { discardSplitDrafts } from '../../invoicing/split/discardSplitDrafts'
import type { SplitOrder } from '../../invoicing/split/splitOrder'
import { askToCancelInvoice } from '../../invoicing/takingBack/cancelInvoice'
import { useI18n } from '../../locales/LocaleProvider'
import type { buildSplitPreview } from '../../records/insurance/splitRules'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { settleFields } from '../../ui/unreadable'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { CaseAmounts } from './CaseAmounts'
import { StepButton } from './CaseStep'
import type { CaseFacts } from './caseFacts'
import { Failure } from './Failure'
import { useWork } from './useWork'

type Props = {
  facts: CaseFacts
  preview: ReturnType<typeof buildSplitPreview>
  /** Was billed by one of the two that is gone. */
  missing: number
  /**
   * Only passed on to the amounts. It doesn't block the button, which isDisabled does.
   */
  isUnclear: boolean
  isDisabled: boolean
  /** Nothing when the user thinks better of it. */
  prepare: () => Promise<SplitOrder | undefined>
  /**
   * Called after each piece of work, whether it succeeded or failed.
   */
  refresh: () => Promise<void>
}

/** Both bills, from their amounts to the way to cancel them. */
export function BillStep({ facts, preview, missing, prepare, refresh, ...state }: Props) {
  const { t } = useI18n()
  const { isBusy, failure, start } = useWork()
  const { job, billing, blocked } = facts
  // The insurer's invoice stands for the pair, and the customer's does so only where the insurer
  // has none. The empty id occurs while nothing is billed, when no button uses it.
  const mainId = (billing.insuranceInvoice ?? billing.customerInvoice)?.id ?? ''
  // finally refreshes after a failure too, since part of the work may be done by then, and passes
  // the error on for start to show. Work started without run would leave the old state on the
  // page.
  const run = (work: () => Promise<unknown>) => start(() => work().finally(refresh))
  const create = async () => {
    // Else the amount before the one that nobody can read would be billed.
    const order = settleFields() && (await prepare())
    // False from unreadable fields and undefined from prepare both end here without an invoice.
    // With drafts the same care goes by missing: above 0 the button for issuing is gone, and they
    // can only be discarded.
    if (order) await createSplitInvoices(order)
  }
  return (
    <div className="grid gap-3">
      <CaseAmounts facts={facts} preview={preview} isUnclear={state.isUnclear} />
      {missing > 0 && (
        <Notice tone="warning">
          {fillPlaceholders(t.insuranceHalfMissing, {
            betrag: formatMoney(missing, getCurrencyFormat(facts.price.currency)),
          })}
        </Notice>
      )}
      <Failure text={failure} />
      {blocked && <Notice tone="warning">{blocked}</Notice>}
      {billing.state === 'open' && !blocked && (
        <>
          <StepButton isNext busy={isBusy} disabled={state.isDisabled} onClick={() => run(create)}>
            {preview.needsCustomerInvoice ? t.splitRechnungErstellen : t.rechnungErstellen}
          </StepButton>
          {job.status === 'In Arbeit' && (
            <p className="text-ink-soft text-xs">{t.autoCompleteHint}</p>
          )}
        </>
      )}
      {billing.state === 'drafts' && (
        <div className="flex flex-wrap gap-2">
          {missing === 0 && (
            <StepButton isNext busy={isBusy} onClick={() => run(() => issueInvoice(mainId))}>
              {t.issueInvoiceButton}
            </StepButton>
          )}
          <Button disabled={isBusy} onClick={() => run(() => discardSplitDrafts(job.id))}>
            {t.insuranceRentalDiscardDrafts}
          </Button>
        </div>
      )}
      {billing.state === 'billed' && (
        <div>
          <Button
            size="sm"
            busy={isBusy}
            onClick={() => run(() => askToCancelInvoice(mainId, 'nothing'))}
          >
            {t.stornieren}
          </Button>
        </div>
      )}
    </div>
  )
}
