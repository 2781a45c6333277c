import { personFullName } from '../contacts/personFullName'
import type { AppSettings } from '../types/settings'

export const settingsContactName = (settings: AppSettings) =>
  personFullName(settings) || (settings.company?.trim() ?? '')

type Signature = {
  regards: string
  contactName: string
  /** Names the principal as "{AuftraggeberCompany}". */
  onBehalfTemplate: string
  auftraggeberCompany?: string | undefined
  auftraggeberContact?: string | undefined
}

/** Below a mail to the customer of a principal, who may never have heard of this workshop. */
export function buildSubEmailSignature(signature: Signature) {
  const { regards, contactName, onBehalfTemplate } = signature
  const principal = signature.auftraggeberCompany?.trim() || signature.auftraggeberContact?.trim()
  const onBehalf = principal && onBehalfTemplate.replace('{AuftraggeberCompany}', () => principal)
  return [regards, contactName, onBehalf]
    .map((line) => line?.trim())
    .filter(Boolean)
    .join('\n')
}

export const appendSignature = (body: string, signature: string) =>
  `${body.trimEnd()}\n\n${signature}`
