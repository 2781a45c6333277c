/*
 * Shows the form that hands a customer to a subcontractor, and sends it. All input gathers in one
 * entries state, which starts from delegationTarget; the parts below hold no form state and report
 * changes upwards. The customer and subcontractor are looked up by id on each render, and the
 * contact, terms and appointment fields appear once a subcontractor is chosen. On submit,
 * readRequest checks the entries and turns them into the request for sendDelegation. The target
 * closes only after that call has succeeded.
 */
import { BookUser } from 'lucide-react'
import { useState } from 'react'
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { useI18n } from '../../locales/LocaleProvider'
import { resolveCustomerAddress } from '../../records/contacts/customerAddress'
import { customerDisplayName } from '../../records/contacts/customerNames'
import { partnerHasApp } from '../../records/contacts/partnerIdentity'
import type { CustomerRecord } from '../../records/types/customer'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { addressBookTarget } from '../../state/addressBookTarget'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { Button } from '../../ui/Button'
import { Checkbox } from '../../ui/Checkbox'
import { Dialog } from '../../ui/Dialog'
import { Notice } from '../../ui/Notice'
import { Select } from '../../ui/Select'
import { TextArea } from '../../ui/TextArea'
import { joinSearchDetails } from '../../utils/joinTexts'
import { AppointmentFields } from '../panel/AppointmentFields'
import { isOffered, nameWithCity } from '../panel/offeredSubs'
import { areTermsComplete, startTerms, type TermsForm, toTerms } from '../panel/termsForm'
import { HailPayment } from '../terms/HailPayment'
import { ParkPayment } from '../terms/ParkPayment'
import { PaymentDaysField } from '../terms/PaymentDaysField'
import { type DelegationEntries, delegationTarget } from './delegationTarget'
import { sendDelegation } from './sendDelegation'

/** Throws the first thing that is missing. */
function readRequest(entries: DelegationEntries, terms: TermsForm | undefined) {
  const t = currentTexts()
  // Read through getState because this runs on submit, outside rendering, where hooks are not
  // allowed. The ids are looked up again, so a record that has since gone from the lists counts as
  // missing.
  const { subcontractors, customers } = useMasterLists.getState()
  const { customerId, subId, appointment, notes = '' } = entries
  const sub = subcontractors.find(({ id }) => id === subId)
  const customer = customers.find(({ id }) => id === customerId)
  if (customerId === undefined || !customer) throw new Error(t.manualInvoiceErrorNoCustomer)
  // Terms are undefined only while no subcontractor is found, so one message covers both cases.
  if (subId === undefined || !sub || !terms) throw new Error(t.selectSubcontractor)
  const currency = getDefaultCurrencyCode(useSettings.getState().region)
  const agreed = toTerms(terms, { currency, isParking: false }, sub)
  if (!areTermsComplete(agreed)) throw new Error(t.subAmountRequired)
  const isLeft = customer.hagelVorbereitungBelongsToCustomer === true
  // The override has to follow the agreed terms to win: for a customer who keeps the preparation,
  // subGetsVorbereitung is false whatever the model in the form says. Ticks that were never
  // touched go out as false, and a missing appointment adds no fields.
  return {
    ...agreed,
    paymentModel: { ...agreed.paymentModel, ...(isLeft && { subGetsVorbereitung: false }) },
    ...appointment,
    notes: notes.trim(),
    customerId,
    subId,
    noCustomerContact: entries.noCustomerContact ?? false,
    attachRapportKunde: entries.attachRapportKunde ?? false,
    attachRapportVersicherung: entries.attachRapportVersicherung ?? false,
  }
}

/** Hands a customer to a subcontractor who records the damage himself. */
export function SubNewCustomerWizard() {
  const { t } = useI18n()
  // The target is read once, on mount. From then on this state is the working copy, and it goes
  // back to the target only through the callback in send.
  const [entries, setEntries] = useState<DelegationEntries>(() => delegationTarget.get() ?? {})
  // Merges into the newest state, so a callback kept from an earlier render loses nothing typed
  // since. The merge is shallow: a nested value such as terms must be passed whole.
  const change = (changes: DelegationEntries) => setEntries((now) => ({ ...now, ...changes }))
  const { subcontractors, customers } = useMasterLists()
  const usualRate = useSettings((settings) => settings.subDefaultAwRate)
  // Without the check for undefined, an empty choice would match the first record that has no id.
  const sub = subcontractors.find(({ id }) => id !== undefined && id === entries.subId)
  const customer = customers.find(({ id }) => id !== undefined && id === entries.customerId)
  // Until a term is edited, the terms are worked out afresh on each render from the subcontractor
  // and the usual rate. The first edit stores the whole form in the entries, which then takes
  // precedence.
  const terms = entries.terms ?? (sub && startTerms(sub, false, usualRate))

  // If readRequest or sendDelegation throws, the close is skipped and the entries stay in the
  // form. The check runs first, so nothing is sent with a required entry missing.
  async function send() {
    // A mail that is left unsent brings back what was typed.
    await sendDelegation(readRequest(entries, terms), () => delegationTarget.open(entries))
    delegationTarget.close()
  }

  return (
    <Dialog
      size="lg"
      title={t.subNewCustomerTitle}
      onClose={delegationTarget.close}
      onSubmit={send}
      footer={
        <>
          <Button onClick={delegationTarget.close}>{t.abbrechen}</Button>
          <Button type="submit" variant="primary">
            {t.subNewCustomerSubmit}
          </Button>
        </>
      }
    >
      <div className="grid gap-5">
        <p className="text-ink-soft">{t.subNewCustomerIntro}</p>
        <ChosenCustomer
          customer={customer}
          isContacted={!entries.noCustomerContact}
          onChoose={(id) => {
            // The address book calls this later, possibly with a customer added after this render,
            // so the list is read anew instead of using the one from the render.
            const { attachRapportKunde = false, attachRapportVersicherung = false } =
              useMasterLists.getState().customers.find((one) => one.id === id) ?? {}
            // Both ticks are set from the new customer, false if his record has none, so the
            // choices made for the previous customer do not carry over.
            change({ customerId: id, attachRapportKunde, attachRapportVersicherung })
          }}
        />
        <ChosenPartner
          subId={entries.subId}
          onChoose={(chosen) => {
            // The terms belong to the former subcontractor. Once they are removed, startTerms
            // supplies those of the new one, while customer, notes and appointment stay.
            const { terms: _, subId: __, ...others } = entries
            const noCustomerContact = chosen?.permissions?.noCustomerContact ?? false
            // Replaces the state instead of merging, since a merge would keep the removed keys.
            // With the blank option chosen is undefined, so no subId is set and the fields below
            // disappear.
            setEntries({
              ...others,
              ...(chosen?.id !== undefined && { subId: chosen.id, noCustomerContact }),
            })
          }}
        />
        {sub && terms && (
          <>
            <Contact entries={entries} onChange={change} />
            <Terms
              terms={terms}
              customer={customer}
              onChange={(changed) => change({ terms: changed })}
            />
            <div className="flex flex-wrap items-end gap-4">
              <AppointmentFields
                value={entries.appointment ?? {}}
                onChange={(appointment) => change({ appointment })}
              />
              <TextArea
                rows={1}
                label={t.notiz}
                placeholder={t.optional}
                className="min-w-48 flex-1"
                value={entries.notes}
                onChange={(notes) => change({ notes })}
              />
            </div>
          </>
        )}
      </div>
    </Dialog>
  )
}

type CustomerProps = {
  customer: CustomerRecord | undefined
  /** The subcontractor writes to him. */
  isContacted: boolean
  onChoose: (id: NonNullable<CustomerRecord['id']>) => void
}

function ChosenCustomer({ customer, isContacted, onChoose }: CustomerProps) {
  const { t } = useI18n()
  const { street, postalCode, city } = resolveCustomerAddress(customer, true) ?? {}
  // Each item is a text or a falsy value that the filter drops. A discount of 0 counts as missing,
  // and either mail address is enough. With a full address, a discount of 0 and no mail address, a
  // contacted customer gets two items. These only warn: readRequest does not check them.
  const missing = [
    !(street && postalCode && city) && t.subDelegationMissingAddress,
    !customer?.standardrabatt && t.subDelegationMissingDiscount,
    isContacted && !customer?.billingEmail && !customer?.email && t.subDelegationMissingEmail,
  ].filter(Boolean)
  // The placeholder is replaced through a function because a plain replacement string would have
  // sequences such as $& interpreted.
  return (
    <section className="grid gap-2">
      <h3 className="font-semibold">{t.kunde}</h3>
      {customer && (
        <p>{joinSearchDetails([customerDisplayName(customer) || '—', city, customer.email])}</p>
      )}
      <Button
        icon={BookUser}
        className="justify-self-start"
        onClick={() => addressBookTarget.open({ onSelect: onChoose })}
      >
        {t.selectFromAddressBook}
      </Button>
      {customer && missing.length > 0 && (
        <Notice tone="warning">
          {t.subDelegationCustomerMissingWarn.replace('{items}', () => missing.join(', '))}
        </Notice>
      )}
    </section>
  )
}

type PartnerProps = {
  subId: DelegationEntries['subId'] | undefined
  /**
   * Undefined stands for the blank option, which clears the choice.
   */
  onChoose: (sub: SubcontractorRecord | undefined) => void
}

function ChosenPartner({ subId, onChoose }: PartnerProps) {
  const { t } = useI18n()
  // Filtered outside the selector, which thus returns the stored list itself; a filtered array
  // would be a new object on every read, even with equal contents.
  const offered = useMasterLists((lists) => lists.subcontractors).filter(isOffered)
  // The hint explains the disabled options and goes away as soon as someone is chosen.
  const isHindered = subId === undefined && offered.some((sub) => !partnerHasApp(sub))
  return (
    <Select
      label={t.assignSubcontractor}
      className="sm:w-96"
      hint={isHindered && t.subDelegationRequiresZelvano}
      value={subId ?? ''}
      options={[
        { value: '', label: t.selectSubcontractor },
        ...offered.map((sub) => ({
          value: sub.id ?? '',
          label: partnerHasApp(sub)
            ? nameWithCity(sub)
            : `${nameWithCity(sub)} — ${t.subDelegationRequiresZelvanoShort}`,
          disabled: !partnerHasApp(sub),
        })),
      ]}
      onChange={(id) => onChoose(offered.find((sub) => sub.id === id))}
    />
  )
}

type ContactProps = {
  entries: DelegationEntries
  /**
   * Takes just the changed keys; the wizard merges them into its entries.
   */
  onChange: (changes: DelegationEntries) => void
}

function Contact({ entries, onChange }: ContactProps) {
  const { t } = useI18n()
  // The attachment ticks are hidden while contact is ruled out, but not reset, so they reappear as
  // they were when contact is allowed again.
  return (
    <div className="grid">
      <Checkbox
        label={t.subPermNoCustomerContact}
        hint={t.subPermNoCustomerContactHint}
        checked={entries.noCustomerContact}
        onChange={(noCustomerContact) => onChange({ noCustomerContact })}
      />
      {!entries.noCustomerContact && (
        <fieldset className="grid">
          <legend className="pt-3 font-semibold">{t.delegationAttachTitle}</legend>
          <p className="text-ink-soft text-xs">{t.delegationAttachHint}</p>
          <Checkbox
            label={t.subAttachKundeLabel}
            checked={entries.attachRapportKunde}
            onChange={(attachRapportKunde) => onChange({ attachRapportKunde })}
          />
          <Checkbox
            label={t.subAttachVersicherungLabel}
            checked={entries.attachRapportVersicherung}
            onChange={(attachRapportVersicherung) => onChange({ attachRapportVersicherung })}
          />
        </fieldset>
      )}
    </div>
  )
}

type TermsProps = {
  terms: TermsForm
  customer: CustomerRecord | undefined
  /**
   * Takes the complete form, not a part of it. Each handler therefore spreads the current terms
   * first; otherwise editing the payment days would drop both payment models.
   */
  onChange: (terms: TermsForm) => void
}

function Terms({ terms, customer, onChange }: TermsProps) {
  const { t } = useI18n()
  // Must stay the same test as in readRequest, so that the note shown beside the model agrees with
  // what is sent. An unset flag counts as no.
  const isLeft = customer?.hagelVorbereitungBelongsToCustomer === true
  return (
    <div className="grid items-start gap-x-8 gap-y-5 lg:grid-cols-2">
      <HailPayment
        label={t.subHagelPaymentModel}
        hint={`${t.subHagelTermsDelegationHint} ${t.subNewCustomerAmountHint}`}
        discountPercent={customer?.standardrabatt ?? 0}
        missing={{ preparation: isLeft && t.subVorbereitungCustomerKeeps }}
        model={terms.model}
        onChange={(model) => onChange({ ...terms, model })}
      />
      <ParkPayment
        hint={t.subHagelTermsDelegationHint}
        model={terms.parkModel}
        onChange={(parkModel) => onChange({ ...terms, parkModel })}
      />
      <PaymentDaysField
        className="max-w-48"
        value={terms.paymentTermsDays}
        onChange={(paymentTermsDays) => onChange({ ...terms, paymentTermsDays })}
      />
    </div>
  )
}
