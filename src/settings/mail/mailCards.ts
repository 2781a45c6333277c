/*
 * Lists the settings cards about mail, each with its place, its title, the labels and fields it
 * holds, and when it is shown. The components are imported through lazyPart, so this list can be
 * read without loading the cards themselves. Whether mails go through a mail app decides on the
 * server and footer cards.
 */
import { isAndroid } from '../../host/detect'
import { usesMailApp } from '../../host/mail/mailMode'
import { INFORMAL_TONE_LANGUAGES } from '../../records/mailTexts/mailTone'
import { resolveDocumentLanguage } from '../../storage/documentLanguage'
import { lazyPart } from '../../ui/LazyPart'
import type { SettingsCard } from '../settingsCard'
import { MAIL_KINDS } from './mailKinds'

/**
 * The labels and fields are named here apart from the components, so a setting added to a card
 * needs an entry here too. The mail texts derive theirs from MAIL_KINDS, three for each kind:
 * "1Mahnung" gives emailSubject1Mahnung, emailBody1Mahnung and emailBody1MahnungDu. There "as
 * const" keeps the exact names as types instead of widening them to string.
 */
export const mailCards: readonly SettingsCard[] = [
  {
    tab: 'email',
    section: 'mailMode',
    title: 'androidEmailModeTitle',
    effect: 'device',
    settings: [
      { label: 'androidEmailModeHint', field: 'androidEmailMode' },
      { label: 'androidEmailModeSmtp' },
      { label: 'androidEmailModeNative' },
    ],
    isShown: isAndroid,
    part: lazyPart(async () => (await import('./MailModeCard')).MailModeCard),
  },
  {
    tab: 'email',
    section: 'smtp',
    title: 'smtpSectionTitle',
    effect: 'mails',
    settings: [
      { label: 'smtpEnabled', field: 'smtpEnabled' },
      { label: 'smtpUser', field: 'smtpUser' },
      { label: 'smtpPass', field: 'smtpPass' },
      { label: 'smtpHost', field: 'smtpHost' },
      { label: 'smtpPort', field: 'smtpPort' },
      { label: 'smtpFromLabel', field: 'smtpFrom' },
      { label: 'smtpSecure', field: 'smtpSecure' },
      { label: 'smtpTlsInsecureLabel', field: 'smtpTlsRejectUnauthorized' },
      { label: 'smtpReplyToLabel', field: 'smtpReplyTo' },
      { label: 'imapCopyToSent', field: 'imapCopyToSent' },
      { label: 'imapSentFolder', field: 'imapSentFolder' },
      { label: 'imapHost', field: 'imapHost' },
      { label: 'imapPort', field: 'imapPort' },
      { label: 'imapUser', field: 'imapUser' },
      { label: 'imapPass', field: 'imapPass' },
      { label: 'imapSecure', field: 'imapSecure' },
      { label: 'smtpTestConnection' },
    ],
    words: 'settings.words.mailServer',
    // Where a mail app sends the mails, the SMTP account has no card; on Android the mode card
    // above is the way back to it.
    isShown: (settings) => !usesMailApp(settings),
    part: lazyPart(async () => (await import('./SmtpCard')).SmtpCard),
  },
  {
    tab: 'email',
    section: 'mailLogo',
    title: 'emailSignatureLogoTitle',
    effect: 'mails',
    settings: [
      { label: 'smtpLogoEmbedLabel', field: 'smtpLogoEmbed' },
      { label: 'smtpLogoUrl', field: 'smtpLogoUrl' },
    ],
    part: lazyPart(async () => (await import('./MailLogoCard')).MailLogoCard),
  },
  {
    tab: 'email',
    section: 'informalTone',
    title: 'emailPerDuLabel',
    effect: 'mails',
    settings: [
      { label: 'emailPerDuEnabledHint', field: 'emailPerDuEnabled' },
      { label: 'emailAnredeDuLabel', field: 'emailAnredeDu' },
    ],
    // The same condition as hasInformalTone in useMailLanguage, and the two must change together.
    // Otherwise the mail texts could offer a tone whose switch is nowhere to be found. A document
    // language that is empty counts as German.
    isShown: (settings) =>
      settings.region !== 'AU' &&
      INFORMAL_TONE_LANGUAGES.includes(resolveDocumentLanguage(settings) || 'de'),
    part: lazyPart(async () => (await import('./InformalToneCard')).InformalToneCard),
  },
  {
    tab: 'email',
    section: 'mailFooter',
    title: 'emailFooterLabel',
    effect: 'mails',
    settings: [
      { label: 'emailFooterEnabledHint', field: 'emailFooterEnabled' },
      { label: 'emailBodyLabel', field: 'emailFooter' },
    ],
    // Hidden along with the server card, while the logo and the mail texts carry no such
    // condition.
    isShown: (settings) => !usesMailApp(settings),
    part: lazyPart(async () => (await import('./MailFooterCard')).MailFooterCard),
  },
  {
    tab: 'email',
    section: 'mailTexts',
    title: 'emailVorlagenSection',
    effect: 'mails',
    settings: [
      { label: 'emailToneEditLabel' },
      { label: 'emailToneFormal' },
      { label: 'emailToneInformal' },
      ...MAIL_KINDS.flatMap(({ kind, title }) => [
        { label: title, field: `emailSubject${kind}` as const },
        { label: title, field: `emailBody${kind}` as const },
        { label: title, field: `emailBody${kind}Du` as const },
      ]),
    ],
    words: 'settings.words.mailTexts',
    part: lazyPart(async () => (await import('./MailTextsCard')).MailTextsCard),
  },
]
