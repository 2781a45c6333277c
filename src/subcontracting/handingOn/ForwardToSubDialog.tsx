/*
 * Lets the user name the workshop that takes over a received report, and starts the delivery by
 * mail or as a saved file. The dialog owns all entries; its two parts only show them and report
 * partial changes. With each render the entries are turned into a recipient, and without one
 * neither button works. The dialog closes once a delivery reports success and stays open when the
 * user stopped it.
 */
import { Download, Send } from 'lucide-react'
import { useState } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import type { TextTable } from '../../locales/types'
import { resolveAuftraggeberEmail } from '../../records/contacts/emailRecipients'
import { partnerHasApp } from '../../records/contacts/partnerIdentity'
import type { EstimateRecord } from '../../records/types/estimate'
import type { PartyId } from '../../records/types/stamp'
import type { SubcontractorRecord } from '../../records/types/subcontractor'
import { useMasterLists } from '../../storage/stores/masterLists'
import { Button } from '../../ui/Button'
import { Checkbox } from '../../ui/Checkbox'
import { Dialog } from '../../ui/Dialog'
import { Fields } from '../../ui/Fields'
import { Notice } from '../../ui/Notice'
import { RadioGroup } from '../../ui/RadioGroup'
import { Select } from '../../ui/Select'
import { TextField } from '../../ui/TextField'
import { useAction } from '../../ui/useAction'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { joinNameParts } from '../../utils/joinTexts'
import { isOffered } from '../panel/offeredSubs'
import { useStoredJob } from '../useStoredJob'
import {
  downloadForward,
  type ForwardRecipient,
  findPrincipalToTell,
  mailForward,
} from './forwardReceivedJobToSub'
import { forwardTarget } from './forwardTarget'

type Entries = {
  /**
   * Which of the two ways is in use. The entries of the other way are kept, so switching back and
   * forth loses nothing, but readRecipient ignores them.
   */
  isTyped: boolean
  subId?: PartyId
  company: string
  email: string
  saveAsContact: boolean
  notifyAuftraggeber: boolean
}

/** Missing until somebody is named who could take the report over. */
function readRecipient(
  { isTyped, subId, company, email, saveAsContact, notifyAuftraggeber }: Entries,
  contacts: readonly SubcontractorRecord[],
): ForwardRecipient | undefined {
  // Only the company is required here. Spaces alone give no recipient, while a company without an
  // address gives one with an empty email: the file can then be saved, but not mailed.
  if (isTyped) {
    const typed = { company: company.trim(), email: email.trim() }
    return typed.company ? { ...typed, saveAsContact, notifyAuftraggeber } : undefined
  }
  // Looked up anew among the offered contacts, so a pick that has dropped out of them gives
  // undefined and disables both buttons. saveAsContact is left out, since the contact exists
  // already.
  const contact = contacts.find(({ id }) => id === subId)
  return (
    contact && {
      subId,
      company: contact.companyName ?? '',
      email: contact.email?.trim() ?? '',
      notifyAuftraggeber,
    }
  )
}

/** Hands a report for a principal to another workshop, which does the work and bills it. */
export function ForwardToSubDialog() {
  // While no job is chosen the id is an empty text. The hooks below still have to run in each
  // render, which is why the early return comes after the last of them.
  const { jobId = '' } = forwardTarget.use() ?? {}
  const { t } = useI18n()
  const job = useStoredJob(jobId)
  const contacts = useMasterLists((lists) => lists.subcontractors).filter(isOffered)
  // The starting way is decided once, when the component mounts: without an offered contact there
  // is nothing to pick, so typing is on. Contacts that turn up later bring the choice of ways, but
  // do not switch it.
  const [entries, setEntries] = useState<Entries>({
    isTyped: contacts.length === 0,
    ...{ company: '', email: '' },
    ...{ saveAsContact: false, notifyAuftraggeber: false },
  })
  // `run` wraps the download only, because that is a plain button. The mail goes out through the
  // submit of the dialog, which is given the promise itself.
  const { isBusy, problem, run } = useAction()
  // Only a job that came from a principal can be handed on; prepare checks the same again on the
  // stored job.
  if (!job?.subJobOrigin) return null
  // Merges into the newest state rather than the rendered one, so two changes in quick succession
  // do not undo each other.
  const change = (changes: Partial<Entries>) => setEntries((now) => ({ ...now, ...changes }))
  const recipient = readRecipient(entries, contacts)
  const auftraggeber = job.subJobOrigin.senderCompany ?? '—'

  // Both deliveries share one signature, so the type of one stands for either. A false result
  // means that the user stopped, and the dialog keeps his entries.
  async function handOn(deliver: typeof mailForward) {
    if (recipient && (await deliver(jobId, recipient))) forwardTarget.close()
  }

  return (
    <Dialog
      title={joinNameParts(t.subForwardModalTitle, job.reportNumber)}
      onClose={forwardTarget.close}
      onSubmit={() => handOn(mailForward)}
      busy={isBusy}
      footer={
        <>
          <Button onClick={forwardTarget.close}>{t.abbrechen}</Button>
          <Button
            icon={Download}
            disabled={!recipient}
            onClick={() => void run(() => handOn(downloadForward))}
          >
            {t.subForwardDownloadBtn}
          </Button>
          <Button type="submit" variant="primary" icon={Send} disabled={!recipient?.email}>
            {t.subForwardSendBtn}
          </Button>
        </>
      }
    >
      <div className="grid gap-4">
        <p>{fillPlaceholders(t.subForwardModalBody, { auftraggeber })}</p>
        <Recipient entries={entries} contacts={contacts} onChange={change} />
        {recipient && !recipient.email && !entries.isTyped && (
          <Notice tone="warning">{t.subForwardNoEmailHint}</Notice>
        )}
        <Principal job={job} entries={entries} onChange={change} />
        {problem && <Notice tone="error">{problem}</Notice>}
      </div>
    </Dialog>
  )
}

type PartProps = { entries: Entries; onChange: (changes: Partial<Entries>) => void }

type RecipientProps = PartProps & { contacts: readonly SubcontractorRecord[] }

/**
 * The Select works with texts, while an id can be a number. The picked value is therefore compared
 * as text and the id of the contact itself is stored; with "5" instead of 5 the strict comparison
 * in readRecipient would find nobody.
 */
function Recipient({ entries, contacts, onChange }: RecipientProps) {
  const { t } = useI18n()
  const { isTyped, subId, company, email, saveAsContact } = entries
  return (
    <div className="grid gap-3">
      {contacts.length > 0 && (
        <RadioGroup
          label={t.subForwardRecipientTitle}
          look="buttons"
          value={isTyped ? 'typed' : 'contact'}
          options={[
            { value: 'contact', label: t.subForwardModeContact },
            { value: 'typed', label: t.subForwardModeManual },
          ]}
          onChange={(mode) => onChange({ isTyped: mode === 'typed' })}
        />
      )}
      {isTyped ? (
        <>
          <Fields isLong>
            <TextField
              label={t.subForwardManualCompany}
              autoFocus
              value={company}
              onChange={(text) => onChange({ company: text })}
            />
            <TextField
              label={t.subForwardManualEmail}
              type="email"
              value={email}
              onChange={(text) => onChange({ email: text })}
            />
          </Fields>
          <Checkbox
            label={t.subForwardSaveContact}
            hint={t.subForwardSaveContactHint}
            checked={saveAsContact}
            onChange={(checked) => onChange({ saveAsContact: checked })}
          />
        </>
      ) : (
        <Select
          label={t.subForwardRecipientTitle}
          hideLabel
          autoFocus
          placeholder={t.subForwardPickContact}
          value={subId === undefined ? undefined : String(subId)}
          options={contacts.map((contact) => describeContact(contact, t))}
          onChange={(value) =>
            onChange({ subId: contacts.find(({ id }) => String(id) === value)?.id })
          }
        />
      )}
    </div>
  )
}

/** Only this application can open the file. */
function describeContact(contact: SubcontractorRecord, t: TextTable) {
  const { id, companyName = '', email } = contact
  // Leaves out a missing part together with its dash, so a contact without an address shows just
  // his name.
  const name = [companyName, email].filter(Boolean).join(' — ')
  // A contact without the application stays in the list, but disabled and with the reason behind
  // his name.
  const hasApp = partnerHasApp(contact)
  return {
    value: String(id),
    label: hasApp ? name : `${name} (${t.subDelegationRequiresZelvanoShort})`,
    disabled: !hasApp,
  }
}

/**
 * The box appears only where an address of the principal can be found, by the same lookup that
 * notifyPrincipal uses for its recipient. Without that condition a mail could be asked for that
 * has nobody to go to.
 */
function Principal({ job, entries, onChange }: PartProps & { job: EstimateRecord }) {
  const { t } = useI18n()
  const principals = useMasterLists((lists) => lists.auftraggeber)
  const auftraggeber = job.subJobOrigin?.senderCompany ?? '—'
  // Holds the key itself, but serves as a condition only: what gets rendered is the hint.
  const isEncrypted = job.subJobOrigin && findPrincipalToTell(job.subJobOrigin)?.encryptionKey
  return (
    <>
      {resolveAuftraggeberEmail(job.subJobOrigin, principals) && (
        <Checkbox
          label={fillPlaceholders(t.subForwardNotifyAuftraggeber, { auftraggeber })}
          hint={t.subForwardNotifyAuftraggeberHint}
          checked={entries.notifyAuftraggeber}
          onChange={(checked) => onChange({ notifyAuftraggeber: checked })}
        />
      )}
      {isEncrypted && <p className="text-ink-soft text-xs">{t.subForwardEncryptedAufHint}</p>}
    </>
  )
}
