import { Check, PenLine } from 'lucide-react'
import { useState } from 'react'
import { openPaper } from '../delivery/counterPapers/openPaper'
import { RECEIPT } from '../delivery/counterPapers/receipt'
import { useLeave } from '../dialogs/useLeave'
import { getSigningDefaults } from '../jobs/getSigningDefaults'
import { useI18n } from '../locales/LocaleProvider'
import { isSharedJob } from '../records/jobs/jobState'
import type { ReceiptRecord } from '../records/types/receipt'
import { leadToPreview } from '../state/previewTarget'
import { Button } from '../ui/Button'
import { Dialog } from '../ui/Dialog'
import { Notice } from '../ui/Notice'
import { NumberedTitle } from '../ui/NumberedTitle'
import { readSigning, SigningFields, startSigning } from '../ui/SigningFields'
import { useIsPhone } from '../ui/useMediaQuery'
import { todayIso } from '../utils/days'
import { BilledJob } from './BilledJob'
import { issueReceipt } from './issueReceipt'
import { PaymentFields } from './PaymentFields'
import { quittungRapportTarget, type ReceiptTarget } from './receiptTarget'

export type Payment = Pick<ReceiptRecord, 'paymentMethod' | 'paymentMethodOther' | 'paymentDate'>

export function ReceiptModal() {
  const target = quittungRapportTarget.use()
  return target && <Receipt key={target.job.id} target={target} />
}

/** Only another way needs a description. */
const readPayment = (payment: Payment): Payment => ({
  ...payment,
  paymentMethodOther:
    payment.paymentMethod === 'other' ? (payment.paymentMethodOther ?? '').trim() : undefined,
})

/** In the normal case all of it is filled in already, and one press issues the receipt. */
function Receipt({ target }: { target: ReceiptTarget }) {
  const { job, bill, insurer, staleAckRequired: isStale = false } = target
  const isShared = isSharedJob(job)
  const { t } = useI18n()
  const [start] = useState(() => ({
    payment: { paymentMethod: 'cash', paymentDate: todayIso() } satisfies Payment as Payment,
    signing: startSigning(getSigningDefaults(job)),
  }))
  const [payment, setPayment] = useState(start.payment)
  const [signing, setSigning] = useState(start.signing)
  const isPhone = useIsPhone()
  /** The customer has the phone, and sees only what he signs. */
  const [isHandedOver, setHandedOver] = useState(false)
  const { close } = quittungRapportTarget
  const leave = useLeave(payment !== start.payment || signing !== start.signing, close)

  const issue = async () => {
    if (bill.grossTotal <= 0) throw new Error(t.receiptAmountInvalid)
    const paid = readPayment(payment)
    if (paid.paymentMethodOther === '') {
      setHandedOver(false)
      throw new Error(t.receiptPaymentMethodOtherRequired)
    }
    const receipt = await issueReceipt(target, { ...paid, ...readSigning(signing, t) })
    if (receipt) await leadToPreview(() => openPaper(RECEIPT, receipt.id), close)
  }
  return (
    <Dialog
      title={<NumberedTitle number={job.reportNumber}>{t.receiptModalTitle}</NumberedTitle>}
      onClose={leave}
      onSubmit={issue}
      footer={
        <>
          {isHandedOver ? (
            <Button onClick={() => setHandedOver(false)}>{t.back}</Button>
          ) : (
            <Button onClick={leave}>{t.cancel}</Button>
          )}
          <Button
            variant="primary"
            type="submit"
            disabled={isStale}
            autoFocus={!insurer && !isShared}
          >
            {t.receiptModalConfirm}
          </Button>
        </>
      }
    >
      <div className="grid gap-5">
        <BilledJob {...target} />
        {isShared && <Notice tone="warning">{t.jobTransferSharedNote}</Notice>}
        {isStale && <NewAmounts target={target} />}
        {!isHandedOver && (
          <>
            <PaymentFields value={payment} onChange={setPayment} />
            <p className="text-ink-soft text-xs">{t.quittungStandaloneHint}</p>
          </>
        )}
        {isPhone && !isHandedOver ? (
          <Button icon={signing.signature ? Check : PenLine} onClick={() => setHandedOver(true)}>
            {t.customerApprovalSign}
          </Button>
        ) : (
          <SigningFields
            label={t.receiptModalSignatureLabel}
            value={signing}
            onChange={setSigning}
          />
        )}
      </div>
    </Dialog>
  )
}

/** The job was changed since the customer was told what he pays. */
function NewAmounts({ target }: { target: ReceiptTarget }) {
  const { t } = useI18n()
  const accept = () => quittungRapportTarget.open({ ...target, staleAckRequired: false })
  return (
    <Notice
      tone="warning"
      action={
        <Button size="sm" autoFocus onClick={accept}>
          {t.quittungRentalStaleAckConfirm}
        </Button>
      }
    >
      {t.quittungRentalStaleAck}
    </Notice>
  )
}
