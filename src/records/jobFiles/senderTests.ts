import { pickFields } from '../../utils/pickFields'
import { foldCase, normalizeName } from '../../utils/textMatching'
import type { EstimateRecord } from '../types/estimate'
import type { ForwardParty, OriginatedBySub } from '../types/partnerWork'
import type { AppSettings } from '../types/settings'
import type { ManifestSender, PartnerManifest } from './partnerManifest'

/** Whether the key that opened the file is that of its sender. A forwarded one is of another partner. */
export const isSubManifestSender = (manifest: PartnerManifest | undefined) =>
  Boolean(manifest && !manifest.isSubForward)

const sameName = (a: string | undefined, b: string | undefined) =>
  normalizeName(a) !== '' && normalizeName(a) === normalizeName(b)

/** The file comes from this installation, or has been passed on until it came back to it. */
export function isSelfSubImport(
  { sender, forwardOrigin }: PartnerManifest,
  { subSenderId, company }: Pick<AppSettings, 'subSenderId' | 'company'>,
) {
  if (subSenderId && sender.senderId === subSenderId) return true
  if (!forwardOrigin) return false
  return forwardOrigin.senderId
    ? forwardOrigin.senderId === subSenderId
    : sameName(forwardOrigin.companyName, company)
}

/** A missing mail address says nothing. */
export function isSameForwardParty(
  party: ForwardParty | undefined,
  sender: Pick<ManifestSender, 'company' | 'email'>,
) {
  if (!party || !sameName(party.subCompany, sender.company)) return false
  const email = foldCase(party.subEmail)
  const senderEmail = foldCase(sender.email)
  return !email || !senderEmail || email === senderEmail
}

const plateKey = (plate: string | undefined) =>
  (plate ?? '').replace(/[^a-z0-9]/gi, '').toLowerCase()

const plateOf = ({ rego, estimatePayload = {} }: EstimateRecord) =>
  plateKey(rego || estimatePayload.vehiclePlate || estimatePayload.vehicle?.licensePlate)

const isOther = (a: string, b: string) => a !== '' && b !== '' && a !== b

type About = Pick<PartnerManifest, 'job'>

export const isAboutSameCar = ({ job }: About, stored: EstimateRecord) =>
  plateOf(stored) !== '' && plateKey(job.vehicle?.plate) === plateOf(stored)

/** A number can be given out again. Only where car and customer are others is it another job. */
export const resendTargetIsSameJob = ({ job }: About, stored: EstimateRecord) =>
  !(
    isOther(plateKey(job.vehicle?.plate), plateOf(stored)) &&
    isOther(normalizeName(job.customerName), normalizeName(stored.customerName))
  )

/** How a subcontractor is named on papers for him; nothing where he tells nothing. */
export function subBrandingFromSender(sender: ManifestSender): OriginatedBySub['subBranding'] {
  const { contact: contactPerson, email, phone, country, vatNumber } = sender
  const place = pickFields(sender, ['street', 'postalCode', 'city', 'state'])
  const fields = { contactPerson, email, phone, ...place, country, vatNumber }
  const told = Object.entries(fields).filter(([, text]) => text)
  return told.length > 0 ? Object.fromEntries(told) : undefined
}
