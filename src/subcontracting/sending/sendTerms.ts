/*
 * Readies a subcontractor for receiving files, and sends him changed default terms as such a file.
 * preparePartner is the shared first step, used for delegations too: it checks the partner,
 * settles the key and returns what the export and the mail need. sendTerms adds the terms and
 * hands the exported file to mailPartnerFile.
 */
import { getDefaultCurrencyCode } from '../../engine/regions/regions'
import { exportSubTermsUpdate } from '../../jobs/partnerFiles/writing/exportSubDelegation'
import { partnerHasApp } from '../../records/contacts/partnerIdentity'
import type { PartyId } from '../../records/types/stamp'
import { currentTexts } from '../../storage/stores/currentTexts'
import { ensureSubSenderId } from '../../storage/stores/ensureSubSenderId'
import { useSettings } from '../../storage/stores/settings'
import { ensureSubPrefix } from '../assigning/subNumbers'
import { areTermsComplete } from '../panel/termsForm'
import { mailPartnerFile } from './mailPartnerFile'
import { resolvePartnerKey } from './resolvePartnerKey'

/**
 * Stands in for a missing number of days, and for a stored 0 too, because it is applied with ||.
 */
const DEFAULT_TERMS_DAYS = 30

/** The partner, ready to get a file. Throws what to tell the user where he can't open one. */
export function preparePartner(subId: PartyId) {
  const t = currentTexts()
  const sub = ensureSubPrefix(subId)
  if (!sub) throw new Error(t.subcontractorGone)
  if (!partnerHasApp(sub)) throw new Error(t.subDelegationRequiresZelvano)
  if (!sub.email?.trim()) throw new Error(t.subTermsUpdateNoEmail)
  // Comes after the checks because it can create and store a key; a partner without an email
  // address is turned away before that.
  const key = resolvePartnerKey(sub)
  ensureSubSenderId()
  return {
    sub,
    key,
    embeddedKey: key.embedKey ? key.encryptionKey : undefined,
    partnerFile: {
      subId,
      subName: sub.companyName ?? '',
      isEncrypted: true,
      isKeyEmbedded: key.embedKey,
    },
  }
}

/** New terms as the address book holds them, for the jobs to come. */
export async function sendTerms(subId: PartyId) {
  const { sub, key, embeddedKey, partnerFile } = preparePartner(subId)
  const { region, company = '' } = useSettings.getState()
  const { defaultPaymentModel: paymentModel = {}, parkPaymentModel } = sub
  // The same object is checked for completeness, written to the file and recorded with the mail,
  // so the three can't differ.
  const terms = { paymentModel, ...(parkPaymentModel && { parkPaymentModel }) }
  if (!areTermsComplete(terms)) throw new Error(currentTexts().subAmountRequired)
  const file = await exportSubTermsUpdate({
    ...terms,
    currency: getDefaultCurrencyCode(region),
    paymentTermsDays: sub.defaultPaymentTermsDays || DEFAULT_TERMS_DAYS,
    permissions: sub.permissions ?? {},
    subRecord: sub,
    ...key,
  })
  await mailPartnerFile({
    id: `terms:${subId}`,
    file,
    to: sub.email,
    key: embeddedKey,
    write: (t) => ({
      subject: `${t.subTermsUpdateEmailSubject} — ${company}`,
      text: t.subTermsUpdateEmailBody,
    }),
    partnerFile: { ...partnerFile, terms },
  })
}
