/*
 * Shows the insurance case of a job as one dialog of four steps: who pays, the assignment, the
 * bill and the sending of papers. The open target supplies the first facts, and useCaseFacts keeps
 * them current from there. On each render useSplit joins the facts with the user's choices and the
 * replacement car into one split, from which both the shown amounts and the request to bill are
 * made. What has been billed is read from the stored snapshot instead. Leaving stores the choices
 * before the target is closed, unless nothing remains for the insurer.
 */
import { computeInsuranceSplit } from '../../engine/insuranceSplit'
import { resetInsuranceCase } from '../../invoicing/split/resetInsuranceCase'
import { isForInsurerOfJob, keepIfCurrent } from '../../jobs/insurance/caseInsurer'
import { useI18n } from '../../locales/LocaleProvider'
import { isAssignmentSigned } from '../../records/assignments'
import { readBilledAmounts } from '../../records/insurance/caseBilling'
import { buildSplitPreview, isSplitCreateDisabled } from '../../records/insurance/splitRules'
import { isRentalFeatureOn } from '../../records/rentals/billRental'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { Dialog } from '../../ui/Dialog'
import { NumberedTitle } from '../../ui/NumberedTitle'
import { settleFields } from '../../ui/unreadable'
import { joinSearchDetails } from '../../utils/joinTexts'
import { AssignmentStep } from './AssignmentStep'
import { BilledTerms } from './BilledTerms'
import { BillStep } from './BillStep'
import { AmountsInSight } from './CaseAmounts'
import { CaseStep, StepButton } from './CaseStep'
import { CustomerPapers } from './CustomerPapers'
import { RentalPayerFields } from './car/RentalPayerFields'
import { useSplitCar } from './car/useSplitCar'
import { type CaseFacts, useCaseFacts } from './caseFacts'
import { Failure } from './Failure'
import { InsurerPapers } from './InsurerPapers'
import { insuranceTarget } from './insuranceTarget'
import { JobLine } from './JobLine'
import { useSplitChoices } from './useSplitChoices'
import { useWork } from './useWork'
import { WhoPays } from './WhoPays'

export function InsuranceWorkflowModal() {
  const start = insuranceTarget.use()
  // The key gives another job a new component, so no choice or typed text of the previous job
  // carries over to it.
  return start && <InsuranceCase key={start.job.id} start={start} />
}

/** The bill for the insurer, then that of the customer. */
function findNextStep({ billing, blocked }: CaseFacts) {
  // The order matters: nothing is sent before the bill stands, and the insurer's mail comes before
  // the customer's. An invoice that doesn't exist is skipped, so with the insurer's mail sent and
  // no customer invoice the answer is 'none', which highlights the save button instead.
  const { state, insuranceInvoice, customerInvoice } = billing
  if (blocked || state !== 'billed') return 'bill'
  if (insuranceInvoice && !insuranceInvoice.emailSentAt) return 'insurer'
  if (customerInvoice && !customerInvoice.emailSentAt) return 'customer'
  return 'none'
}

/** The field tells why; it is not stored, so nobody leaves it believing that it was. */
const focusRefused = () =>
  document.querySelector<HTMLElement>('[role=dialog] [aria-invalid=true]')?.focus()

function useSplit(facts: CaseFacts, refresh: () => Promise<void>) {
  const { job, price, insuranceCase, billing } = facts
  // These choices include what is typed but not yet stored, so the amounts move with each
  // keystroke.
  const inUse = useSplitChoices(facts, refresh)
  const car = useSplitCar(facts)
  // The rental share comes from the car in use, so choosing another payer or contract changes the
  // split as well.
  const split = computeInsuranceSplit({ ...price, ...inUse.choices, rental: car.share })
  // Anything but 'open' counts as billed here, also a state short of 'billed'. The terms are then
  // fixed and the snapshot counts, while the bill step is done only at 'billed'.
  const isBilled = billing.state !== 'open'
  const billed = isBilled
    ? readBilledAmounts(billing, insuranceCase?.splitSnapshot)
    : { snapshot: undefined, missing: 0 }
  // The preview gets both the snapshot and the fresh split. The snapshot is undefined as long as
  // the case is open.
  const preview = buildSplitPreview({
    snap4: billed.snapshot,
    customerInvoiceId: billing.customerInvoice?.id,
    splitMath: split,
    roundFn: price.roundFn,
    pickedRentalNumber: car.rental?.rentalNumber,
  })
  // Car contracts that could not be read are passed as an error, so that they aren't mistaken for
  // a job without a car.
  const isDisabled = isSplitCreateDisabled({
    splitCreating: false,
    insuranceRepairAmount: split.insuranceRepairAmount,
    rentalFeatureEnabled: isRentalFeatureOn(useSettings()),
    rentalProbe: car.cars ? 'ready' : 'error',
    rentalPayerChosen: car.payer !== 'none',
    hasPickedRental: car.rental !== undefined,
  })
  // Gathers what the bill step needs to create the invoices. The car is confirmed first, because a
  // refusal must end in undefined before any request exists. The expected split is the one of this
  // render, the same that the user has in sight.
  const prepare = async () => {
    const confirmed = await car.confirmCar()
    if (confirmed === 'refused') return undefined
    return {
      jobId: job.id,
      choices: inUse.choices,
      officeId: insuranceCase?.officeId,
      car: confirmed,
      expected: split,
    }
  }
  // With nothing left for the insurer there is no split to show: a deductible of 1000 on a net
  // 1000 gives 0. Once billed this no longer applies, since the snapshot decides.
  const isUnclear = !isBilled && split.insuranceRepairAmount <= 0
  const { missing } = billed
  const bill = { preview, missing, isUnclear, isDisabled, prepare }
  return { inUse, car, split, isBilled, ...bill }
}

function InsuranceCase({ start }: { start: CaseFacts }) {
  const { t } = useI18n()
  const { facts, refresh } = useCaseFacts(start)
  const { job, assignment, billing, insuranceCase } = facts
  // The rest, bill, holds preview, missing, isUnclear, isDisabled and prepare, and is spread into
  // both AmountsInSight and BillStep so that they work from the same figures.
  const { inUse, car, split, isBilled, ...bill } = useSplit(facts, refresh)
  const next = findNextStep(facts)
  const work = useWork()
  const { insurance, schadenNr } = job.estimatePayload?.vehicle ?? {}
  // What went to another insurer is not done for this one, and the phone folds what is done.
  const isForInsurer = isForInsurerOfJob(job, billing.insuranceInvoice?.customerName)

  // Closing the dialog also saves. A deductible that uses up the insurer's whole share is dropped
  // here, and the target closes only after the save has ended, so a save that throws leaves the
  // dialog open.
  const leave = async () => {
    if (split.insuranceRepairAmount > 0) await inUse.save()
    insuranceTarget.close()
  }
  const keep = async () => {
    // A field with unreadable text stops the saving before anything is written.
    if (!settleFields()) return
    // Only a deductible entered here is refused. If the insurer's share is zero without one, the
    // case can still be confirmed.
    const isTooHigh = inUse.entered.selbstbehalt !== undefined && split.insuranceRepairAmount <= 0
    if (isTooHigh) return focusRefused()
    // The change builds on the stored case rather than on the facts of this render, so its other
    // fields and steps are kept.
    await estimateRepo.changeInsuranceCase(job.id, (stored) => ({
      ...stored,
      steps: { ...stored.steps, insuranceCaseConfirmed: true },
    }))
    await leave()
  }
  const startAnew = async () => {
    // When the reset returns false the dialog stays open and reads the facts again, so that it
    // shows what is stored now.
    if (await resetInsuranceCase(job.id)) insuranceTarget.close()
    else await refresh()
  }
  // Steps 1, 3 and 4 count as done only if the invoice fits the job's present insurer. Step 1 is
  // done as soon as the case is no longer open, step 3 needs the state 'billed' with no amount
  // missing, and step 4 needs both mails sent or not called for. Until the case is billed the
  // choices can be edited, afterwards BilledTerms takes their place.
  return (
    <Dialog
      size="lg"
      title={<NumberedTitle number={job.reportNumber}>{t.direktVersicherung}</NumberedTitle>}
      onClose={() => void leave()}
      footer={
        <>
          {insuranceCase && (
            <Button
              className="sm:mr-auto"
              disabled={work.isBusy}
              onClick={() => work.start(startAnew)}
            >
              {t.zuruecksetzen}
            </Button>
          )}
          <StepButton isNext={next === 'none'} busy={work.isBusy} onClick={() => work.start(keep)}>
            {t.speichern}
          </StepButton>
        </>
      }
    >
      <div className="grid grid-cols-1 gap-5">
        <JobLine facts={facts} />
        <Failure text={work.failure} />
        <div className="grid grid-cols-1 gap-x-10 gap-y-5 md:grid-cols-[minmax(0,1fr)_minmax(0,22rem)]">
          <div className="grid grid-cols-1 content-start gap-5">
            <CaseStep
              number={1}
              title={t.versicherungsfall}
              isDone={isBilled && isForInsurer}
              detail={insurance}
            >
              <p className="mb-2">
                {joinSearchDetails([insurance || '–', schadenNr && `${t.schadenNr} ${schadenNr}`])}
              </p>
              <div className="grid gap-3">
                {isBilled ? (
                  <BilledTerms facts={facts} />
                ) : (
                  <WhoPays facts={facts} inUse={inUse} split={split} />
                )}
                <RentalPayerFields facts={facts} car={car} />
              </div>
              {!isBilled && <AmountsInSight facts={facts} {...bill} />}
            </CaseStep>
            <CaseStep
              number={2}
              title={t.abtretungserklaerung}
              isDone={isAssignmentSigned(keepIfCurrent(job, assignment))}
              detail={assignment?.assignmentNumber}
            >
              <AssignmentStep facts={facts} />
            </CaseStep>
          </div>
          <CaseStep
            number={3}
            className="self-start md:sticky md:top-0"
            title={bill.preview.needsCustomerInvoice ? t.splitRechnung : t.versicherungsrechnung}
            isDone={billing.state === 'billed' && bill.missing === 0 && isForInsurer}
            detail={[billing.insuranceInvoice, billing.customerInvoice]
              .flatMap((invoice) => invoice?.invoiceNumber ?? [])
              .join(' + ')}
          >
            <BillStep facts={facts} refresh={refresh} {...bill} />
          </CaseStep>
        </div>
        <CaseStep number={4} title={t.dokumenteVersenden} isDone={next === 'none' && isForInsurer}>
          <div className="grid gap-x-10 gap-y-5 sm:grid-cols-2">
            <InsurerPapers facts={facts} isNext={next === 'insurer'} />
            <CustomerPapers facts={facts} isNext={next === 'customer'} />
          </div>
        </CaseStep>
      </div>
    </Dialog>
  )
}
