import { useState } from 'react'
import { useLeave } from '../../dialogs/useLeave'
import { describeApproval, labelApprovedAmount } from '../../documents/claims/describeApproval'
import { useDocumentTexts } from '../../documents/useDocumentTexts'
import { getSigningDefaults } from '../../jobs/getSigningDefaults'
import { LocaleContext, useI18n } from '../../locales/LocaleProvider'
import type { EstimateRecord } from '../../records/types/estimate'
import { leadToPreview } from '../../state/previewTarget'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { DateField } from '../../ui/DateField'
import { Dialog } from '../../ui/Dialog'
import { Figure } from '../../ui/Figure'
import { Notice } from '../../ui/Notice'
import { NumberedTitle } from '../../ui/NumberedTitle'
import { readSigning, SigningFields, startSigning } from '../../ui/SigningFields'
import { todayIso } from '../../utils/days'
import { SignedCar } from '../SignedCar'
import { approvalTarget } from './approvalTarget'
import { showApproval } from './openApproval'
import { saveApproval } from './saveApproval'
import { writeApproval, writeApprovedAmount } from './writeApproval'

export function CustomerApprovalModal() {
  const target = approvalTarget.use()
  // What the customer signs for another amount, he signs anew.
  return target && <Approval key={`${target.job.id} ${target.job.version}`} {...target} />
}

type Props = { job: EstimateRecord; isChanged?: boolean }

/** The customer sees his car, the amount and one sentence, and signs below. */
function Approval(props: Props) {
  return (
    <LocaleContext value={useDocumentTexts(props.job)}>
      <ApprovalDialog {...props} />
    </LocaleContext>
  )
}

function ApprovalDialog({ job, isChanged }: Props) {
  const { t } = useI18n()
  const [start] = useState(() => ({
    signing: startSigning({ ...getSigningDefaults(job), hasOneName: true }),
    day: todayIso(),
  }))
  const [signing, setSigning] = useState(start.signing)
  const [day, setDay] = useState<string | undefined>(start.day)
  const { close } = approvalTarget
  const leave = useLeave(signing !== start.signing || day !== start.day, close)
  const approved = describeApproval(job, t)
  const settings = useSettings()

  const save = async () => {
    const entries = { ...readSigning(signing, t, { isRequired: true }), day }
    const stored = await saveApproval(job, entries)
    if (stored) await leadToPreview(() => showApproval(stored), close)
  }
  return (
    <Dialog
      size="lg"
      title={
        <NumberedTitle number={approved.reportNumber}>{t.customerApprovalTitle}</NumberedTitle>
      }
      onClose={leave}
      onSubmit={save}
      footer={
        <>
          <Button onClick={leave}>{t.cancel}</Button>
          <Button variant="primary" type="submit">
            {t.customerApprovalConfirm}
          </Button>
        </>
      }
    >
      <div className="grid gap-x-8 gap-y-5 sm:grid-cols-2">
        <div className="grid content-start gap-4">
          {isChanged && <Notice tone="warning">{t.quittungRentalStaleAck}</Notice>}
          <SignedCar {...approved} />
          <div>
            <Figure large label={labelApprovedAmount(job, settings, t)}>
              {writeApprovedAmount(approved)}
            </Figure>
            {job.customerApprovedAt && (
              <p className="text-ink-soft mt-1 text-xs">{writeApproval(job, t)}</p>
            )}
          </div>
          <p className="border-accent bg-quiet border-l-4 px-3 py-2 text-lg">
            {approved.consentText}
          </p>
        </div>
        <div className="grid content-start gap-3">
          <SigningFields
            label={t.customerApprovalSignatureLabel}
            value={signing}
            onChange={setSigning}
            isRequired
          />
          <DateField label={t.signedDateLabel} value={day} max={start.day} onChange={setDay} />
        </div>
      </div>
    </Dialog>
  )
}
