/*
 * Describes each kind of mail whose texts can be edited: its title, an optional hint and the
 * placeholders offered for it. The settings cards and the text editor both go through this list,
 * so its order is the order on screen.
 */
import type { TextKey } from '../../locales/types'
import type { MailKind } from '../../records/types/settings'

/**
 * Mails about a job can name the vehicle and the order; those about an invoice get the shorter
 * list below.
 */
const OF_JOB =
  'Fahrzeug Kennzeichen AuftragsNr ChassisNr Anrede Kunde Datum Betrag FirmaName Zahlungsfrist'
const OF_INVOICE = 'Anrede Kunde Datum Betrag FirmaName Zahlungsfrist'

/** The mails of a kind of document, with what their texts may name. */
export type MailKindTexts = { kind: MailKind; title: TextKey; hint?: TextKey; placeholders: string }

/**
 * The kind is built into the names of settings and templates, as in emailBodyKVA, so renaming one
 * would cut off the texts already stored under it. Each kind puts its own number first, and a
 * credit note names two: that of the invoice and its own.
 */
export const MAIL_KINDS: readonly MailKindTexts[] = [
  { kind: 'Rapport', title: 'emailRapportTemplate', placeholders: `RapportNr ${OF_JOB}` },
  { kind: 'Park', title: 'emailParkTemplate', placeholders: `RapportNr ${OF_JOB}` },
  { kind: 'KVA', title: 'emailKvaTemplate', placeholders: `KVANr ${OF_JOB}` },
  { kind: 'Rechnung', title: 'emailRechnungTemplate', placeholders: `RechnungNr ${OF_INVOICE}` },
  {
    kind: 'Zahlungserinnerung',
    title: 'emailZahlungserinnerungTemplate',
    hint: 'emailZahlungserinnerungHint',
    placeholders: `RechnungNr ${OF_INVOICE}`,
  },
  {
    kind: '1Mahnung',
    title: 'email1MahnungTemplate',
    hint: 'email1MahnungHint',
    placeholders: `RechnungNr ${OF_INVOICE}`,
  },
  {
    kind: '2Mahnung',
    title: 'email2MahnungTemplate',
    hint: 'email2MahnungHint',
    placeholders: `RechnungNr ${OF_INVOICE}`,
  },
  {
    kind: 'Gutschrift',
    title: 'emailGutschriftTemplate',
    placeholders: `RechnungNr GutschriftNr ${OF_INVOICE}`,
  },
]
