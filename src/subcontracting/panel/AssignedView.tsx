/*
 * Shows a job that is already with a subcontractor: the split of the money, the steps reached, and
 * the actions still possible. It switches between two modes by whether a terms form exists. While
 * one does, the amounts follow what is being typed and the other actions give way to save and
 * cancel; otherwise the order can be sent, managed, dated or removed. Sending, removing and saving
 * terms share one useAction, so they share its busy state and its problem message, while the
 * appointment editor has its own.
 */
import { CalendarDays, Handshake, Send } from 'lucide-react'
import { useState } from 'react'
import { formatDate } from '../../engine/format'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { useI18n } from '../../locales/LocaleProvider'
import { partnerHasApp } from '../../records/contacts/partnerIdentity'
import { SUB_WORK_STEPS, subWorkStepRank } from '../../records/subWork/subWorkSteps'
import type { SubAssignment } from '../../records/types/subAssignment'
import { useMasterLists } from '../../storage/stores/masterLists'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { StepIndicator } from '../../ui/StepIndicator'
import { useAction } from '../../ui/useAction'
import { joinSearchDetails } from '../../utils/joinTexts'
import { areTermsLocked, changeAppointment, changeTerms } from '../assigning/changeAssignment'
import { removeAssignment } from '../assigning/removeAssignment'
import { openSubAssignment } from '../manage/subAssignmentTarget'
import { TermsLine } from '../PayLines'
import { sendOrder } from '../sending/sendOrder'
import { sumUpPay } from '../statements/payTotals'
import { type Appointment, AppointmentFields } from './AppointmentFields'
import { getOwedAmount } from './owedAmount'
import { SharedAmount } from './SharedAmount'
import { TermsFields } from './TermsFields'
import { areTermsComplete, type JobFigures, readTerms, type TermsForm, toTerms } from './termsForm'

type Props = { assignment: SubAssignment; figures: JobFigures }

/** How far the job has come at its subcontractor, and what can still be changed about it. */
export function AssignedView({ assignment, figures }: Props) {
  const { t } = useI18n()
  const { workStatus, paymentStatus, notes, estimateId = '' } = assignment
  const { appointmentDate, appointmentTime } = assignment
  // Opens the appointment editor, which is rendered just outside of terms editing. The flag
  // survives while terms are edited, so an open editor comes back afterwards, though with its
  // draft reset to the stored appointment.
  const [isDating, setDating] = useState(false)
  // Undefined means that no terms are being edited. The edit button fills it from the assignment
  // through readTerms; cancelling or a successful save clears it.
  const [form, setForm] = useState<TermsForm>()
  // Undefined when the subcontractor is no longer in the address book. The assignment stays usable
  // then, since the lines below work with its snapshot and accept a missing record.
  const sub = useMasterLists((lists) =>
    lists.subcontractors.find(({ id }) => id === assignment.subcontractorId),
  )
  const { isBusy, problem, run } = useAction()
  // Stays undefined outside of editing, and getOwedAmount then gets the assignment and the figures
  // without any draft. During editing the draft goes in, so the split shown above the form changes
  // with each entry.
  const terms = form && toTerms(form, figures, sub)
  const { amount, model, currency, jobValue } = getOwedAmount(assignment, figures, terms)
  // The partner's details come from the snapshot kept with the assignment, but senderTax comes
  // from the address book. It has to stand after the spread, or a value in the snapshot would
  // replace the current one.
  const paid = { ...assignment.subcontractorSnapshot, senderTax: sub?.senderTax }
  // Either way of sending counts. It decides just the wording of the button: sending again remains
  // possible.
  const isSent = Boolean(assignment.jobExportSentAt || assignment.workOrderSentAt)
  // The same limit as when assigning: unknown job values, given as 0, never block, and an amount
  // equal to the job value is allowed. The result is used only while the form is open, for the
  // warning and for disabling save.
  const isTooMuch = jobValue > 0 && amount > jobValue
  const save = () =>
    run(async () => {
      // The form closes only after changeTerms has resolved to something truthy. If it resolves to
      // false or throws, setForm isn't reached and the entries stay for another try.
      if (terms && (await changeTerms(assignment, terms))) setForm(undefined)
    })
  return (
    <div className="grid gap-4">
      <div className="flex flex-wrap items-end gap-x-8 gap-y-3">
        <SharedAmount
          {...{ amount, jobValue, currency }}
          totals={sumUpPay(amount, currency, paid, getSubPricing())}
        />
        <div className="text-ink-soft">
          <TermsLine
            {...{ model, currency, input: figures.input }}
            paymentTermsDays={terms?.paymentTermsDays ?? assignment.paymentTermsDays}
          />
        </div>
      </div>
      <div className="max-w-lg">
        <StepIndicator
          steps={SUB_WORK_STEPS.map((key) => t[key])}
          reached={subWorkStepRank(workStatus, paymentStatus)}
        />
      </div>
      {form && (
        <>
          <TermsFields
            form={form}
            figures={figures}
            // Of who is no longer in the address book nobody knows.
            hasApp={!sub || partnerHasApp(sub)}
            onChange={setForm}
          />
          {isTooMuch && <Notice tone="warning">{t.subAmountExceedsJob}</Notice>}
        </>
      )}
      {problem && <Notice tone="error">{problem}</Notice>}
      {form ? (
        <div className="flex gap-2">
          <Button
            variant="primary"
            busy={isBusy}
            disabled={isTooMuch || !terms || !areTermsComplete(terms)}
            onClick={() => void save()}
          >
            {t.speichern}
          </Button>
          <Button onClick={() => setForm(undefined)}>{t.abbrechen}</Button>
        </div>
      ) : (
        <>
          {isDating && (
            <AppointmentEditor assignment={assignment} onClose={() => setDating(false)} />
          )}
          {notes && <p className="whitespace-pre-line">{notes}</p>}
          <SentLine assignment={assignment} />
          <div className="flex flex-wrap gap-2">
            <Button
              icon={Send}
              title={t.subSendToSubHint}
              busy={isBusy}
              onClick={() => void run(() => sendOrder(estimateId, sub))}
            >
              {isSent ? t.subResendShort : t.subSendShort}
            </Button>
            <Button icon={Handshake} onClick={() => openSubAssignment(estimateId)}>
              {t.subManage}
            </Button>
            {!areTermsLocked(assignment) && (
              <Button onClick={() => setForm(readTerms(assignment, sub, figures.isParking))}>
                {t.subEditTerms}
              </Button>
            )}
            {!isDating && (
              <Button icon={CalendarDays} onClick={() => setDating(true)}>
                {appointmentDate
                  ? joinSearchDetails([formatDate(appointmentDate), appointmentTime])
                  : t.subAddAppointment}
              </Button>
            )}
            <Button
              variant="ghost"
              busy={isBusy}
              onClick={() => void run(() => removeAssignment(estimateId))}
            >
              {t.removeAssignment}
            </Button>
          </div>
        </>
      )}
    </div>
  )
}

/**
 * The parent decides whether the editor is mounted, so closing means calling onClose rather than
 * hiding itself.
 */
type EditorProps = { assignment: SubAssignment; onClose: () => void }

/**
 * Edits the appointment of an existing assignment as a draft, which reaches the assignment only
 * through save. Cancelling unmounts the editor and so throws the draft away.
 */
function AppointmentEditor({ assignment, onClose }: EditorProps) {
  const { t } = useI18n()
  const { id, appointmentDate, appointmentTime } = assignment
  // Copied from the assignment once, on mounting. If the assignment changes while the editor is
  // open, the draft keeps what it had, and saving writes both day and time from it, including the
  // one that wasn't touched.
  const [edited, setEdited] = useState<Appointment>({ appointmentDate, appointmentTime })
  const { isBusy, problem, run } = useAction()
  const save = () =>
    run(async () => {
      // Closing waits for the change to finish. If it throws, onClose is skipped, and the editor
      // stays open with the draft.
      await changeAppointment(id, edited.appointmentDate, edited.appointmentTime)
      onClose()
    })
  return (
    <div className="flex flex-wrap items-end gap-2">
      <AppointmentFields value={edited} onChange={setEdited} />
      <Button busy={isBusy} onClick={() => void save()}>
        {t.speichern}
      </Button>
      <Button variant="ghost" onClick={onClose}>
        {t.abbrechen}
      </Button>
      {problem && <Notice tone="error">{problem}</Notice>}
    </div>
  )
}

/**
 * Tells when and to whom the order went, or renders nothing if neither way of sending has a date.
 */
function SentLine({ assignment }: Pick<Props, 'assignment'>) {
  const { t } = useI18n()
  const { jobExportSentAt, jobExportSentTo, workOrderSentAt, workOrderSentTo } = assignment
  const sentAt = jobExportSentAt || workOrderSentAt
  // The recipient is taken from the same sending as the date. If both exist, the job export wins,
  // even if the work order is later; if that export names nobody, the date stands alone instead of
  // being paired with the work order's recipient.
  const sentTo = jobExportSentAt ? jobExportSentTo : workOrderSentTo
  return (
    sentAt && (
      <p className="text-ink-soft">
        {t.subSentOn} {formatDate(sentAt)} {sentTo && `(${sentTo})`}
      </p>
    )
  )
}
