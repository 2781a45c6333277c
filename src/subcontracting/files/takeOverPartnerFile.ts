import { showConfirm } from '../../dialogs/confirm'
import type { ForwardTerms } from '../../jobs/partnerFiles/forwardTerms'
import type { PartnerFile } from '../../jobs/partnerFiles/readPartnerFile'
import { isSubManifestSender } from '../../records/jobFiles/senderTests'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import type { PartnerFileHandlers, PartnerRole } from './partnerHandlers'

const roleOf = ({ kind }: PartnerFile): PartnerRole =>
  kind === 'completion' || kind === 'sub_originated' ? 'subcontractor' : 'principal'

function isStored(key: string) {
  const { auftraggeber, subcontractors } = useMasterLists.getState()
  return [...auftraggeber, ...subcontractors].some(({ encryptionKey }) => encryptionKey === key)
}

function confirmSender({ companyName: company = '—' }: Partner, confirmLabel: string) {
  const t = currentTexts()
  return showConfirm({
    title: t.subSenderUnprovenTitle,
    message: fillPlaceholders(t.subSenderUnproven, { company }),
    variant: 'danger',
    confirmLabel,
  })
}

type Partner = { companyName?: string }

type Order = {
  handlers: PartnerFileHandlers
  /** The key that opened the file. */
  openedBy: string | undefined
  terms: ForwardTerms | undefined
  /** Whose key the file lacks. */
  unproven: Partner | undefined
  confirmLabel: string
}

/** Takes the file over, and only then its key. False where the user stopped. */
export async function takeOverPartnerFile(file: PartnerFile, order: Order) {
  const { handlers, openedBy: key, terms, unproven, confirmLabel } = order
  if (unproven && !(await confirmSender(unproven, confirmLabel))) return false
  const isKeyNew = key !== undefined && !isStored(key)
  if ((await handlers.onImport[file.kind](file, terms)) === false) return false
  // The key of a forwarded report is none of the principal that it is for.
  if (!key || !isSubManifestSender(file.manifest)) return true
  const { sender } = file.manifest
  if (isKeyNew) await handlers.onStoreEncryptionKey?.(sender, key, roleOf(file))
  handlers.onKeyConfirmed?.(sender, key)
  return true
}
