/*
 * Lets the user pick a partner and agree on pay, appointment and notes before the open job is
 * handed to him. The choice of partner mounts an agreement form, which derives its terms, amount
 * and obstacles afresh on each render from the typed form, the job figures and the partner's
 * record. The obstacles both disable the button and are published through waitingDelegation
 * together with the assign action, so whatever reads it there works with the same state as the
 * button here.
 */
import { ChevronDown, ChevronRight } from 'lucide-react'
import { useEffect, useState } from 'react'
import { useShallow } from 'zustand/react/shallow'
import { getSubPricing } from '../../jobs/pricing/subAmountOfJob'
import { useI18n } from '../../locales/LocaleProvider'
import { partnerHasApp } from '../../records/contacts/partnerIdentity'
import { calculateSubAmount, percentageBaseAmount } from '../../records/subPayment/subAmount'
import type { PartyId } from '../../records/types/stamp'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { useOpenJob } from '../../state/openJob'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { Notice } from '../../ui/Notice'
import { Select } from '../../ui/Select'
import { TextArea } from '../../ui/TextArea'
import { useAction } from '../../ui/useAction'
import { assignSubcontractor } from '../assigning/assignSubcontractor'
import { listDelegationBlocks } from '../assigning/checkAssignable'
import { writeTermsLine } from '../PayLines'
import { sumUpPay } from '../statements/payTotals'
import { type Appointment, AppointmentFields } from './AppointmentFields'
import { isOffered, nameWithCity } from './offeredSubs'
import { SharedAmount } from './SharedAmount'
import { TermsFields } from './TermsFields'
import { areTermsComplete, type JobFigures, startTerms, type TermsForm, toTerms } from './termsForm'
import { waitingDelegation } from './waitingDelegation'

/** Choosing the partner is enough where his usual terms fit. */
export function AssignForm({ figures }: { figures: JobFigures }) {
  const { t } = useI18n()
  const subcontractors = useMasterLists((lists) => lists.subcontractors)
  // Undefined while nobody is chosen. The agreement below is looked up in the offered list, so it
  // disappears if the partner stops being offered, and its key makes terms, notes and appointment
  // start anew when another partner is picked.
  const [subId, setSubId] = useState<PartyId>()
  const offered = subcontractors.filter(isOffered)
  return (
    <div className="grid grid-cols-1 gap-4">
      <Select
        label={t.assignSubcontractor}
        className="sm:w-80"
        value={subId ?? ''}
        options={[
          { value: '', label: t.selectSubcontractor },
          ...offered.map((sub) => ({ value: sub.id ?? '', label: nameWithCity(sub) })),
        ]}
        onChange={(id) => setSubId(id === '' ? undefined : id)}
      />
      {offered
        .filter(({ id }) => id === subId)
        .map((sub) => (
          <Agreement key={subId} sub={sub} figures={figures} />
        ))}
    </div>
  )
}

/**
 * Holds what is agreed with one partner until it is assigned. Input flows one way: form to terms,
 * terms to amount, amount to reasons.
 */
function Agreement({ sub, figures }: { sub: SubcontractorRecord; figures: JobFigures }) {
  const { t } = useI18n()
  const usualRate = useSettings((settings) => settings.subDefaultAwRate)
  /** Until somebody changes them they follow the address book. */
  const [changed, setChanged] = useState<TermsForm>()
  // Has three states: undefined until the first click on the terms line, after which the user's
  // true or false outranks the automatic choice.
  const [isUnfolded, setUnfolded] = useState<boolean>()
  const [notes, setNotes] = useState('')
  const [appointment, setAppointment] = useState<Appointment>({})
  const { isBusy, problem, run } = useAction()
  // The shallow comparison looks at the keys one by one, so a newly built list with the same keys
  // doesn't cause a render at each change of the job.
  const blocks = useOpenJob(useShallow((job) => listDelegationBlocks(job.currentEstimate)))
  // As long as nothing was typed, the start terms are computed anew on each render, so a change to
  // the partner's record or to the usual rate still comes through. The first edit stores the whole
  // form and ends that.
  const form = changed ?? startTerms(sub, figures.isParking, usualRate)
  const terms = toTerms(form, figures, sub)
  const { input, currency } = figures
  const { amount } = calculateSubAmount(terms.paymentModel, input, currency)
  const jobValue = percentageBaseAmount(input)
  // A job value of 0 gives nothing to compare with, so no amount is too much then. With a job
  // value of 1000, an amount of 1000 still passes and 1200 is refused.
  const isTooMuch = jobValue > 0 && amount > jobValue
  const isComplete = areTermsComplete(terms)
  // What is being typed may be complete with its first digit: only the user folds the fields away.
  const areTermsOpen = isUnfolded ?? (changed !== undefined || !isComplete)
  // Any entry here blocks assigning. The same list is shown as the notice, disables the button and
  // goes to waitingDelegation, so a new obstacle has to be added just once, here.
  const reasons = [
    ...blocks.map((key) => t[key]),
    ...(isTooMuch ? [t.subAmountExceedsJob] : []),
    ...(isComplete ? [] : [t.subAmountRequired]),
  ]
  // Built anew on each render, so it closes over the terms, appointment and notes as they stand
  // now. The later entries win over fields of the same name in the terms.
  const assign = () => assignSubcontractor({ ...terms, ...appointment, notes, subId: sub.id ?? '' })
  // There is deliberately no dependency list: reasons and assign are new on each render, and the
  // effect has to publish the current ones. React runs the cleanup before the next run and on
  // unmount, so close comes before each new open and nothing stays registered once the form is
  // gone. With an empty list, the terms of the first render would be the ones assigned.
  useEffect(() => {
    waitingDelegation.open({ companyName: sub.companyName ?? '', reasons, assign })
    return waitingDelegation.close
  })
  return (
    <>
      <div className="flex flex-wrap items-end gap-x-6 gap-y-3">
        <SharedAmount
          {...{ amount, jobValue, currency }}
          totals={sumUpPay(amount, currency, sub, getSubPricing())}
        />
        <Button
          variant="ghost"
          icon={areTermsOpen ? ChevronDown : ChevronRight}
          className="min-h-control h-auto! max-w-full py-1 text-left **:whitespace-normal"
          aria-expanded={areTermsOpen}
          onClick={() => setUnfolded(!areTermsOpen)}
        >
          {writeTermsLine({ ...terms, model: terms.paymentModel, input, currency }, t)}
        </Button>
      </div>
      {areTermsOpen && (
        <TermsFields
          form={form}
          figures={figures}
          hasApp={partnerHasApp(sub)}
          onChange={setChanged}
        />
      )}
      <div className="flex flex-wrap items-end gap-4">
        <AppointmentFields value={appointment} onChange={setAppointment} />
        <TextArea
          rows={1}
          label={t.notiz}
          placeholder={t.optional}
          className="min-w-48 flex-1"
          value={notes}
          onChange={setNotes}
        />
      </div>
      {reasons.length > 0 && (
        <Notice tone="warning">
          {reasons.map((reason) => (
            <p key={reason}>{reason}</p>
          ))}
        </Notice>
      )}
      {problem && <Notice tone="error">{problem}</Notice>}
      <Button
        className="justify-self-start"
        busy={isBusy}
        disabled={reasons.length > 0}
        onClick={() => void run(assign)}
      >
        {t.assignButton}
      </Button>
    </>
  )
}
