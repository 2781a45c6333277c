/*
 * Shows the dialog in which a car is handed back and the customer signs. The workshop's entries
 * and the signature are two separate states; both are read on submit and saved to the job, and
 * then the preview takes over. On a wide screen the two halves stand side by side, on a phone they
 * are two steps. The texts come from two tables, the user's own and that of the document.
 */
import { PenLine } from 'lucide-react'
import { useState } from 'react'
import { previewProtocol } from '../../delivery/preview/previewProtocol'
import { useLeave } from '../../dialogs/useLeave'
import { useDocumentTexts } from '../../documents/useDocumentTexts'
import { getSigningDefaults } from '../../jobs/getSigningDefaults'
import { LocaleContext, useI18n } from '../../locales/LocaleProvider'
import type { EstimateRecord } from '../../records/types/estimate'
import { leadToPreview } from '../../state/previewTarget'
import { Button } from '../../ui/Button'
import { cx } from '../../ui/cx'
import { Dialog } from '../../ui/Dialog'
import { NumberedTitle } from '../../ui/NumberedTitle'
import { readSigning, SigningFields, startSigning } from '../../ui/SigningFields'
import { useIsPhone } from '../../ui/useMediaQuery'
import { HandoverFields } from './HandoverFields'
import { type Handover, readHandover, startHandover } from './handover'
import { protocolTarget } from './protocolTarget'
import { SignedStatement } from './SignedStatement'
import { saveProtocol, wasSigned } from './saveProtocol'

export function AcceptanceProtocolModal() {
  // The key gives each job a fresh Protocol. Without it, entries and a signature made for one job
  // would stay in place when another becomes the target.
  const job = protocolTarget.use()
  return job && <Protocol key={job.id} job={job} />
}

/** On the phone the workshop enters its part first, and hands over what the customer signs. */
function Protocol({ job }: { job: EstimateRecord }) {
  const own = useI18n()
  const texts = useDocumentTexts(job)
  const before = job.abnahmeProtokoll
  // Built once and kept, because the first states and the check for changes below must refer to
  // the same objects.
  const [start] = useState(() => {
    // An earlier protocol passes on only the name and the place to the signing, not its signature.
    const { signedBy, place } = before ?? getSigningDefaults(job)
    return { handover: startHandover(before), signing: startSigning({ signedBy, place }) }
  })
  const [handover, setHandover] = useState<Handover>(start.handover)
  const [signing, setSigning] = useState(start.signing)
  const [isHandedOver, setHandedOver] = useState(false)
  // The hook stands first so that it runs at each render; behind the && it could be skipped, which
  // React doesn't allow.
  const isWorkshopAlone = useIsPhone() && !isHandedOver
  // From the handover on, the frame, the buttons and the errors of readHandover are in the
  // document's language too.
  const shown = isHandedOver ? texts : own
  const { t } = shown
  const { close } = protocolTarget
  // Compared by identity and not by content: a letter typed in the remarks and deleted again still
  // counts as a change.
  const leave = useLeave(handover !== start.handover || signing !== start.signing, close)

  const save = async () => {
    // The empty place comes first so that a place that was entered can replace it. readHandover
    // throws on missing remarks, so nothing is saved then.
    const entries = { place: '', ...readHandover(handover, t), ...readSigning(signing, t) }
    // A false means that nothing was stored, for example after a no to the question, so the dialog
    // stays open with its entries.
    if (!(await saveProtocol(job.id, entries))) return
    await leadToPreview(() => previewProtocol(job.id), close)
  }
  // The result is dropped, as save reads the entries again. The call is here for its error:
  // missing remarks must come up while the workshop still holds the phone.
  const handOver = () => {
    readHandover(handover, t)
    setHandedOver(true)
  }
  return (
    <LocaleContext value={shown}>
      <Dialog
        size="lg"
        title={
          <NumberedTitle number={job.reportNumber}>
            {before ? t.abnahmeSubmenuResignLabel : t.abnahmeModalTitle}
          </NumberedTitle>
        }
        onClose={leave}
        onSubmit={isWorkshopAlone ? handOver : save}
        footer={
          <>
            {isHandedOver ? (
              <Button onClick={() => setHandedOver(false)}>{t.back}</Button>
            ) : (
              <Button onClick={leave}>{t.cancel}</Button>
            )}
            <Button variant="primary" type="submit" {...(isWorkshopAlone && { icon: PenLine })}>
              {isWorkshopAlone ? t.customerApprovalSign : t.abnahmeModalConfirm}
            </Button>
          </>
        }
      >
        <div className="grid gap-x-8 gap-y-5 lg:grid-cols-2">
          {!isHandedOver && <HandoverFields value={handover} onChange={setHandover} />}
          {!isWorkshopAlone && (
            <LocaleContext value={texts}>
              <div className={cx('grid content-start gap-4', isHandedOver && TURNED)}>
                <SignedStatement job={job} handover={handover} isAlone={isHandedOver} />
                <SigningFields
                  label={texts.t.abnahmeSignatureCustomerCaption}
                  value={signing}
                  onChange={setSigning}
                  isRequired={wasSigned(job)}
                />
              </div>
            </LocaleContext>
          )}
        </div>
      </Dialog>
    </LocaleContext>
  )
}

/** A phone that lies on its side has no height for both. */
const TURNED = 'gap-x-8 sm:grid-cols-2 lg:col-span-full'
