/*
 * Shows a received transfer and offers to import it. The customer is matched against the address
 * book, the transfer is checked for a block, and the outcome decides what appears: a block removes
 * both the confirm action and the customer choice, while a similar job merely adds a warning.
 * Confirming hands the transfer and the choice to takeOverJob.
 */
import { useMemo, useState } from 'react'
import { useJobList } from '../../lists/loadEstimatesList'
import { useI18n } from '../../locales/LocaleProvider'
import { matchTransferCustomer } from '../../records/contacts/customerMatching'
import type { EstimateRecord } from '../../records/types/estimate'
import { useMasterLists } from '../../storage/stores/masterLists'
import { useSettings } from '../../storage/stores/settings'
import { JobFileFrame } from '../opening/JobFileFrame'
import { CustomerChoice, type CustomerKind, getUsualChoice } from './CustomerChoice'
import { findSameJob, findTransferBlock } from './findTransferBlock'
import { type TransferCustomerChoice, takeOverJob } from './importJobTransfer'
import type { IncomingTransfer } from './readTransfer'
import { SameJobWarning, TransferBlockNotice } from './TransferNotices'
import { TransferSummary } from './TransferSummary'

/**
 * One shared array for the time before the list is there. A new [] on each call would look like a
 * change to the selector and to the memo of sameJob.
 */
const NO_JOBS: readonly EstimateRecord[] = []

/** Shows what another workshop hands over, and makes it a job of this one. */
export function JobTransferImport({ transfer }: { transfer: IncomingTransfer }) {
  const { t } = useI18n()
  const settings = useSettings()
  const jobs = useJobList((list) => list.jobs ?? NO_JOBS)
  const customers = useMasterLists((lists) => lists.customers)
  const snapshot = transfer.job?.customerSnapshot ?? undefined
  // The names of thousands are compared letter by letter.
  const match = useMemo(() => matchTransferCustomer(snapshot, customers), [snapshot, customers])
  // Stays undefined until the user picks, so the preselection follows the match when the address
  // book changes. After that the user's pick stands.
  const [chosen, setChosen] = useState<CustomerKind>()
  const kind = chosen ?? getUsualChoice(match, snapshot)
  // Asked anew with each change of settings and jobs: the user can clear the way meanwhile.
  const block = findTransferBlock(transfer, { settings, jobs })
  const sameJob = useMemo(() => findSameJob(transfer, jobs), [transfer, jobs])

  // "link" takes the record from the address book, "created" the snapshot from the file. If the
  // one that was picked is no longer there, the choice below falls back to "none" instead of
  // passing an undefined customer.
  const customer = kind === 'link' ? match?.customer : snapshot
  const choice: TransferCustomerChoice =
    kind === 'none' || !customer ? { kind: 'none' } : { kind, customer }
  return (
    <JobFileFrame
      title={t.jobTransferImportTitle}
      confirm={
        block ? undefined : { label: t.importieren, run: () => takeOverJob(transfer, choice) }
      }
    >
      <TransferSummary transfer={transfer} />
      {block && <TransferBlockNotice block={block} />}
      {!block && sameJob && <SameJobWarning job={sameJob} />}
      {!block && (
        <CustomerChoice match={match} snapshot={snapshot} value={kind} onChange={setChosen} />
      )}
    </JobFileFrame>
  )
}
