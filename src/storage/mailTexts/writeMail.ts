import type { Maybe } from '../../engine/types'
import { ownEntry } from '../../engine/values'
import { usesMailApp } from '../../host/mail/mailMode'
import { getEmailTemplates, type MailTone } from '../../records/mailTexts/emailTemplates'
import type { AppSettings, MailKind } from '../../records/types/settings'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import {
  type TemplateVariables,
  tidyFilledTemplateText,
  withEnglishTemplateAliases,
} from '../../utils/templateVariables'
import { settingsLanguageIs } from '../documentLanguage'

/** Whose mail it is, and how it speaks. */
export type MailVoice = { settings: AppSettings; language: string | undefined; tone: MailTone }

/** A type of document or a reminder: "arbeitsrapport", "rechnung", "1mahnung" … */
export type MailedDocument = { documentType?: Maybe<string>; jobType?: Maybe<string> }

const KIND_BY_DOCUMENT: { readonly [documentType: string]: MailKind } = {
  kostenvoranschlag: 'KVA',
  parkschadenrapport: 'Park',
  zahlungserinnerung: 'Zahlungserinnerung',
  '1mahnung': '1Mahnung',
  '2mahnung': '2Mahnung',
  gutschrift: 'Gutschrift',
  credit_note: 'Gutschrift',
  rechnung: 'Rechnung',
}

function mailKindOf({ documentType, jobType }: MailedDocument): MailKind {
  if (jobType === 'PARKSCHADEN' && documentType !== 'kostenvoranschlag') return 'Park'
  return ownEntry(KIND_BY_DOCUMENT, documentType) ?? 'Rapport'
}

/** The business writes its own texts in the language of its screens; other mails get the usual ones. */
export const ownMailTexts = ({ settings, language }: Omit<MailVoice, 'tone'>) =>
  settingsLanguageIs(settings, language)
    ? settings
    : ({ region: settings.region } as Partial<AppSettings>)

/** A familiar mail never falls back on the formal text of the business. */
export function getEmailTemplate(document: MailedDocument, voice: MailVoice) {
  const kind = mailKindOf(document)
  const own = ownMailTexts(voice)
  const usual = getEmailTemplates(voice.settings.region, voice.tone, voice.language)
  const ownBody = voice.tone === 'informal' ? own[`emailBody${kind}Du`] : own[`emailBody${kind}`]
  return {
    subject: own[`emailSubject${kind}`] || usual[`subject${kind}`],
    body: ownBody || greetOnce(usual[`body${kind}`], voice),
  }
}

/** A placeholder without a value stays, so that a misspelt one is seen. */
export const fillTemplate = (template: string, variables: TemplateVariables) =>
  tidyFilledTemplateText(fillPlaceholders(template, variables))

const footerVariables = (settings: AppSettings) =>
  withEnglishTemplateAliases({
    Vorname: settings.firstName ?? '',
    Nachname: settings.surname ?? '',
    FirmaName: settings.company ?? '',
    Strasse: settings.street ?? '',
    PLZ: settings.postalCode ?? '',
    Ort: settings.city ?? '',
    Bundesstaat: settings.state ?? '',
    Telefon: settings.phone ?? '',
    FirmaEmail: settings.email ?? '',
    Website: settings.website ?? '',
  })

export function buildEmailFooter({ settings, language }: Omit<MailVoice, 'tone'>) {
  const own = ownMailTexts({ settings, language }).emailFooter
  const template = own || getEmailTemplates(settings.region, 'formal', language).footer
  // Our own footer names a person. Where the business has entered none, it signs itself.
  const isNameless = !own && !settings.firstName?.trim() && !settings.surname?.trim()
  const signer = isNameless ? { ...settings, firstName: settings.company } : settings
  return fillTemplate(template, footerVariables(signer))
    .replace(/\n{3,}/g, '\n\n')
    .trim()
}

/** The phone's mail app signs by itself. */
function findEmailFooter(voice: Omit<MailVoice, 'tone'>) {
  const { settings } = voice
  const isSigned = settings.emailFooterEnabled !== false && !usesMailApp(settings)
  return isSigned ? buildEmailFooter(voice) : ''
}

export function composeEmailBody(body: string, voice: Omit<MailVoice, 'tone'>) {
  const footer = findEmailFooter(voice)
  return footer ? `${body}\n\n${footer}` : body
}

/**
 * Texts of our own may end with a greeting: where a footer follows, which begins with one, it falls away.
 * Sentences end with a full stop, greetings don't.
 */
export function greetOnce(body: string, voice: Omit<MailVoice, 'tone'>) {
  const paragraphs = body.split('\n\n')
  const [greeting = ''] = paragraphs.at(-1)?.split('\n') ?? []
  const isGreeting = !/[.!?]$/.test(greeting.trim())
  return isGreeting && findEmailFooter(voice) ? paragraphs.slice(0, -1).join('\n\n') : body
}

/** From texts of our own. What the business wrote itself stays as typed, through `writeMail`. */
export const writeUsualMail = (
  { subject, body }: { subject: string; body: string },
  voice: Omit<MailVoice, 'tone'>,
  variables: TemplateVariables,
) => ({
  subject: fillTemplate(subject, variables),
  body: composeEmailBody(fillTemplate(greetOnce(body, voice), variables), voice),
})

/** Subject and whole text as they are proposed to the sender. */
export function writeMail(
  document: MailedDocument,
  voice: MailVoice,
  variables: TemplateVariables,
) {
  const { subject, body } = getEmailTemplate(document, voice)
  return {
    subject: fillTemplate(subject, variables),
    body: composeEmailBody(fillTemplate(body, variables), voice),
  }
}
