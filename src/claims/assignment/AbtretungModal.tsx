/*
 * Shows the dialog in which the workshop enters the insurer's data and the customer signs the
 * declaration. Form and signature are two states, tied by one rule: changing the form empties the
 * signature. On a wide screen both halves stand side by side and submitting saves at once. On a
 * phone they take turns, so the first submit may just hand over to the customer, and the dialog
 * then speaks the language of his papers. Saving ends in the preview of the signed paper or, if
 * the stored one changed meanwhile, in whatever is stored by now.
 */
import { PenLine, Printer, Trash2 } from 'lucide-react'
import { useState } from 'react'
import { printPaper } from '../../delivery/files/paperFiles'
import { useLeave } from '../../dialogs/useLeave'
import { loadAssignmentPage } from '../../documents/claims/assignmentPdf'
import { getDeclaration } from '../../documents/claims/declaration'
import { useDocumentTexts } from '../../documents/useDocumentTexts'
import { getSigningDefaults } from '../../jobs/getSigningDefaults'
import { LocaleContext, useI18n } from '../../locales/LocaleProvider'
import { isAssignmentSigned } from '../../records/assignments'
import type { AbtretungRecord } from '../../records/types/assignment'
import type { EstimateRecord } from '../../records/types/estimate'
import { leadToPreview } from '../../state/previewTarget'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { cx } from '../../ui/cx'
import { Dialog } from '../../ui/Dialog'
import { NumberedTitle } from '../../ui/NumberedTitle'
import { readSigning, SigningFields, startSigning } from '../../ui/SigningFields'
import { showToast } from '../../ui/toasts'
import { useIsPhone } from '../../ui/useMediaQuery'
import { readAssignment, startAssignment } from './assignmentForm'
import { assignmentTarget } from './assignmentTarget'
import { DeclarationToSign } from './DeclarationToSign'
import { InsurerFields } from './InsurerFields'
import { deleteAssignment, openAssignment, showAssignment } from './openAssignment'
import { saveAssignment } from './saveAssignment'

export function AbtretungModal() {
  const target = assignmentTarget.use()
  // The key makes another job mount a fresh form; without it the state would keep the entries of
  // the job before.
  return target && <Assignment key={target.job.id} {...target} />
}

type Props = NonNullable<ReturnType<typeof assignmentTarget.get>>

/** With a known insurer the customer can sign at once; on the phone he sees nothing else. */
function Assignment({ job, existing }: Props) {
  const own = useI18n()
  const texts = useDocumentTexts(job)
  const isPhone = useIsPhone()
  // Built once, on the first render. Both objects also serve as the yardstick for unsaved changes,
  // so they must stay the same objects while the dialog is open. The insurers are read without
  // subscribing: a later change of the address book leaves the form as it is.
  const [start] = useState(() => ({
    form: startAssignment(job, existing, useMasterLists.getState().insuranceCompanies),
    signing: startSigning({
      signedBy: existing?.signerName || getSigningDefaults(job).signedBy,
      hasOneName: true,
    }),
  }))
  const [form, setForm] = useState(start.form)
  const [signing, setSigning] = useState(start.signing)
  // Who has a signed one before him wants to change something on it.
  const isReady = start.form.insuranceCompany !== '' && !isAssignmentSigned(existing)
  // Decides just the first view. A phone with a known insurer and no signature yet starts with the
  // customer; without an insurer, or with a signed paper, it starts with the workshop's fields.
  const [isHandedOver, setHandedOver] = useState(isPhone && isReady)
  const isWorkshopAlone = isPhone && !isHandedOver
  const shown = isHandedOver ? texts : own
  const { t } = shown
  // Taken from the texts of the papers even while the labels around it are in the language of the
  // screens, because these words are stored with the signature.
  const declaration = getDeclaration(useSettings(), texts.t)
  const sign = existing ? t.speichernUndUnterschreiben : t.erstellenUndUnterschreiben
  const { close } = assignmentTarget
  // Compared by identity, not by content: a letter typed and deleted again still counts as a
  // change.
  const leave = useLeave(form !== start.form || signing !== start.signing, close)

  /** Nobody has signed for what was entered afterwards. */
  const changeForm: typeof setForm = (change) => {
    setForm(change)
    // The consent goes with the signature, while the name of the signer stays. With no signature
    // the same object is returned, so that an edit of the form does not also mark the signing data
    // as changed.
    setSigning((now) => (now.signature ? { ...now, signature: '', hasConsent: false } : now))
  }
  const handOver = () => {
    // Called for its error alone: without an insurer it throws and the phone stays with the
    // workshop. The trimmed copy is dropped, since saving reads the form again.
    readAssignment(form, t)
    setHandedOver(true)
  }
  const save = async () => {
    // Both readers throw on missing input, so nothing has been stored when one of them fails. The
    // job and the declaration are those that were on the screen, not newly loaded ones.
    const signed = {
      ...{ job, declaration },
      form: readAssignment(form, t),
      signing: readSigning(signing, t, { isRequired: true }),
    }
    const stored = await saveAssignment(signed, existing)
    if (stored) return leadToPreview(() => showAssignment(job, stored), close)
    // Has to come before the paper is opened again, which may fill the same target; closing
    // afterwards would shut the new dialog.
    close()
    showToast({ text: t.jobChangedSince, tone: 'warning' })
    await openAssignment(job.id)
  }
  return (
    <LocaleContext value={shown}>
      <Dialog
        size="lg"
        title={
          <NumberedTitle number={existing?.assignmentNumber ?? job.reportNumber}>
            {t.abtretungserklaerungTitle}
          </NumberedTitle>
        }
        onClose={leave}
        onSubmit={isWorkshopAlone ? handOver : save}
        footer={
          <>
            {existing && !isHandedOver && !isAssignmentSigned(existing) && (
              <UnsignedTools assignment={existing} job={job} />
            )}
            {isHandedOver ? (
              <Button onClick={() => setHandedOver(false)}>{t.edit}</Button>
            ) : (
              <Button onClick={leave}>{t.cancel}</Button>
            )}
            <Button variant="primary" type="submit" {...(isWorkshopAlone && { icon: PenLine })}>
              {isWorkshopAlone ? t.customerApprovalSign : sign}
            </Button>
          </>
        }
      >
        <div className="grid gap-x-8 gap-y-5 lg:grid-cols-2">
          {!isHandedOver && <InsurerFields value={form} start={start.form} onChange={changeForm} />}
          {!isWorkshopAlone && (
            <LocaleContext value={texts}>
              <div className={cx('grid content-start gap-4', isHandedOver && TURNED)}>
                <DeclarationToSign job={job} form={form} declaration={declaration} />
                <SigningFields
                  label={texts.t.unterschriftDesVersicherungsnehmers}
                  value={signing}
                  onChange={setSigning}
                  isRequired
                />
              </div>
            </LocaleContext>
          )}
        </div>
      </Dialog>
    </LocaleContext>
  )
}

/** It came from elsewhere: the customer may sign it on paper too. */
function UnsignedTools({ assignment, job }: { assignment: AbtretungRecord; job: EstimateRecord }) {
  const { t } = useI18n()
  // Prints the stored record, so entries just typed into the open form are not on the page.
  const print = async () => printPaper(await loadAssignmentPage(assignment, job))
  return (
    <>
      <Button icon={Trash2} onClick={() => deleteAssignment(assignment)}>
        {t.delete}
      </Button>
      <Button icon={Printer} onClick={print}>
        {t.drucken}
      </Button>
    </>
  )
}

/** A phone that lies on its side has no height for both. */
const TURNED = 'gap-x-8 sm:grid-cols-2 lg:col-span-full'
