/*
 * Picks the set of mail templates for a region, tone and language. The language leads to a formal
 * set and perhaps familiar bodies, the tone decides whether these are laid over it, and Australia
 * rearranges the address line last. Placeholders are left unfilled.
 */
import type { Maybe } from '../../engine/types'
import { ownEntry } from '../../engine/values'
import type { EmailBodies, EmailTemplateSet } from './mailTextParts'
import { DUTCH_FAMILIAR_BODIES, DUTCH_MAIL_TEXTS } from './mailTextsDutch'
import { ENGLISH_MAIL_TEXTS } from './mailTextsEnglish'
import { FRENCH_MAIL_TEXTS } from './mailTextsFrench'
import { GERMAN_FAMILIAR_BODIES, GERMAN_MAIL_TEXTS } from './mailTextsGerman'
import { ITALIAN_MAIL_TEXTS } from './mailTextsItalian'
import { PORTUGUESE_MAIL_TEXTS } from './mailTextsPortuguese'
import { SPANISH_MAIL_TEXTS } from './mailTextsSpanish'

export type MailTone = 'formal' | 'informal'

/**
 * Without familiar bodies a language answers the informal tone with its formal texts.
 */
type MailTexts = { formal: EmailTemplateSet; familiar?: EmailBodies }

const GERMAN: MailTexts = { formal: GERMAN_MAIL_TEXTS, familiar: GERMAN_FAMILIAR_BODIES }

/** German stands for every language without texts of its own. */
const TEXTS_BY_LANGUAGE: { readonly [language: string]: MailTexts } = {
  en: { formal: ENGLISH_MAIL_TEXTS },
  nl: { formal: DUTCH_MAIL_TEXTS, familiar: DUTCH_FAMILIAR_BODIES },
  pt: { formal: PORTUGUESE_MAIL_TEXTS },
  es: { formal: SPANISH_MAIL_TEXTS },
  fr: { formal: FRENCH_MAIL_TEXTS },
  it: { formal: ITALIAN_MAIL_TEXTS },
}

/** Customers of an Australian workshop get English mails, whatever language the office works in. */
export function getEmailTemplates(
  region: Maybe<string>,
  tone: MailTone = 'formal',
  language?: Maybe<string>,
): EmailTemplateSet {
  const isAustralian = region === 'AU'
  // 'de' has no entry in the table and reaches German by the same fallback as an unknown or absent
  // language.
  const { formal, familiar } = ownEntry(TEXTS_BY_LANGUAGE, isAustralian ? 'en' : language) ?? GERMAN
  // The later spread wins, so bodies are replaced while subjects and footer stay. In the formal
  // tone the shared set itself is returned, so callers must not change it.
  const texts = tone === 'informal' ? { ...formal, ...familiar } : formal
  if (!isAustralian) return texts
  // Turns the line into town, state and postcode on a copy, which leaves the shared English set as
  // it is.
  return { ...texts, footer: texts.footer.replace('{PLZ} {Ort}', '{Ort} {Bundesstaat} {PLZ}') }
}
