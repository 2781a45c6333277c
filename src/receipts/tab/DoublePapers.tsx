/*
 * Warns above the lists about papers that exist twice and offers to cancel them. Receipts are
 * grouped by job and by number, rentals by number alone; each group is drawn by the same Group.
 * The order of its papers carries the advice: the first should stay, the later ones are marked for
 * cancelling. Cancelling itself is left to the dialogs for receipts and rentals.
 */
import { DuplicateButton } from '../../invoicing/duplicates/DuplicateButton'
import {
  DuplicateLine,
  DuplicatePanel,
  describePaper,
} from '../../invoicing/duplicates/DuplicatePanel'
import { ReceiptedAndBilled } from '../../invoicing/duplicates/ReceiptedAndBilled'
import { useReceiptedTwice } from '../../lists/doublePapers'
import { useReceiptList } from '../../lists/receiptList'
import { useRentalList } from '../../lists/rentalList'
import { useI18n } from '../../locales/LocaleProvider'
import { findNumbersGivenTwice } from '../../records/receipts/doublePapers'
import { endWithReturn } from '../../records/rentals/rentalPeriod'
import type { ReceiptRecord } from '../../records/types/receipt'
import type { RentalAgreementRecord } from '../../records/types/rental'
import { Badge } from '../../ui/Badge'
import { receiptCancellation } from './receiptCancellation'

/**
 * Row ties numberOf and cancel to the kind of paper in the group, so a receipt can't reach the
 * rental dialog.
 */
type GroupProps<Row> = {
  title: string
  hint: string
  /** The first one stays, if somebody follows the advice. */
  papers: readonly Row[]
  numberOf: (paper: Row) => string | undefined
  /**
   * Starts the cancelling; in this file both versions lead to a question for the reason first.
   */
  cancel: (paper: Row) => Promise<unknown>
}

function Group<Row extends ReceiptRecord | RentalAgreementRecord>(props: GroupProps<Row>) {
  const { t } = useI18n()
  // What is left in panel is title and hint, just what DuplicatePanel needs.
  const { papers, numberOf, cancel, ...panel } = props
  // Only papers after the first get the badge and the stronger button, yet the first can be
  // cancelled too. Whoever passes papers has to sort them first.
  return (
    <DuplicatePanel {...panel}>
      {papers.map((paper, at) => (
        <DuplicateLine key={paper.id} invoice={describePaper(paper)} label={numberOf(paper)}>
          {at > 0 && <Badge>{t.duplicateRecommendedTag}</Badge>}
          <DuplicateButton
            variant={at > 0 ? 'secondary' : 'ghost'}
            title={undefined}
            onPress={() => cancel(paper)}
          >
            {t.stornieren}
          </DuplicateButton>
        </DuplicateLine>
      ))}
    </DuplicatePanel>
  )
}

const numberOfReceipt = ({ receiptNumber }: ReceiptRecord) => receiptNumber
const numberOfRental = ({ rentalNumber }: RentalAgreementRecord) => rentalNumber

/**
 * One shared array for all renders. A new [] inside a selector would count as a changed value each
 * time and make the component render again without end.
 */
const NONE: readonly never[] = []

/** Until one of each is cancelled. */
export function DoubleReceipts() {
  const { t } = useI18n()
  const receipts = useReceiptList((list) => list.receipts ?? NONE)
  // A job with a single receipt has nothing to choose between here.
  const ofOneJob = useReceiptedTwice().filter((job) => job.receipts.length > 1)
  // Numbers repeated within one job are left to the groups by job. Papers of jobs A and A give a
  // set of size 1 and drop out, A and B give 2 and stay.
  const numbers = findNumbersGivenTwice(receipts, numberOfReceipt).filter(
    ({ papers }) => new Set(papers.map(({ rapportId }) => rapportId)).size > 1,
  )
  const group = {
    numberOf: numberOfReceipt,
    cancel: async (one: ReceiptRecord) => receiptCancellation.open(one),
  }
  return (
    <>
      <ReceiptedAndBilled />
      {ofOneJob.map((job) => (
        <Group
          {...group}
          key={job.jobId}
          title={t.duplicateReceiptsTitle.replace('{job}', () => job.jobLabel)}
          hint={t.duplicateReceiptsHint}
          papers={job.receipts}
        />
      ))}
      {numbers.map(({ number, papers }) => (
        <Group
          {...group}
          key={number}
          title={t.duplicateReceiptNumberTitle.replace('{number}', () => number)}
          hint={t.duplicatePaperNumberHint}
          papers={papers}
        />
      ))}
    </>
  )
}

/** One that is billed can't be cancelled before its bill, so that stays. */
const billedFirst = (a: RentalAgreementRecord, b: RentalAgreementRecord) =>
  Number(Boolean(b.invoiceId || b.receiptId)) - Number(Boolean(a.invoiceId || a.receiptId))

export function DoubleRentalNumbers() {
  const { t } = useI18n()
  const rentals = useRentalList((list) => list.rentals ?? NONE)
  // Billed counts as 1 and unbilled as 0, and the higher goes first: from [unbilled, billed] the
  // billed one moves to the front and the badge falls on the other. toSorted copies, so the papers
  // found keep their own order.
  return findNumbersGivenTwice(rentals, numberOfRental).map(({ number, papers }) => (
    <Group
      key={number}
      title={t.duplicateRentalNumberTitle.replace('{number}', () => number)}
      hint={t.duplicatePaperNumberHint}
      papers={papers.toSorted(billedFirst).map(endWithReturn)}
      numberOf={numberOfRental}
      cancel={async ({ id }) => (await import('../rentals/openRental')).askWhyCancelled(id)}
    />
  ))
}
