/*
 * Checks mails from the choice of template to the finished text, mostly in German and with the
 * default settings. Templates are partly read unfilled, to see which one was chosen, and partly
 * filled with variables resolved from a job. Much of it concerns the end of a mail, where a
 * template's own greeting, the footer and the phone's signature must not pile up. The last table
 * covers the choice between the formal and the informal tone.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { LANGUAGE_NAMES } from '../../locales/languages'
import { defaultSettings } from '../../records/defaultSettings'
import { getTranslations } from '../../records/getTranslations'
import { resolveEmailTone, type ToneContext } from '../../records/mailTexts/mailTone'
import type { AppSettings } from '../../records/types/settings'
import { resolveInvoiceTemplateVars, resolveJobTemplateVars } from './mailVariables'
import {
  composeEmailBody,
  getEmailTemplate,
  type MailVoice,
  writeMail,
  writeUsualMail,
} from './writeMail'

// The test of the phone replaces `window`; left in place, it would change the footers of later
// tests.
afterEach(() => vi.unstubAllGlobals())

const voice = (settings: Partial<AppSettings> = {}, rest: Partial<MailVoice> = {}): MailVoice => ({
  settings: { ...defaultSettings(), ...settings },
  language: 'de',
  tone: 'formal',
  ...rest,
})

/**
 * Keeps what stands before the first placeholder, which is enough to tell the templates apart.
 */
const subjectOf = (documentType: string, jobType?: string) =>
  getEmailTemplate({ documentType, jobType }, voice()).subject.split(' {')[0]

test('each kind of document has its mail', () => {
  // An estimate stays one even for a job about parking damage; other documents of such a job get
  // the parking mail.
  expect(subjectOf('kostenvoranschlag', 'PARKSCHADEN')).toBe('Kostenvoranschlag')
  expect(subjectOf('arbeitsrapport', 'PARKSCHADEN')).toBe('Parkschadenrapport')
  expect(subjectOf('sub_arbeitsrapport')).toBe('Arbeitsrapport')
  // Every object inherits a "constructor", so a plain lookup would find a function here. Only own
  // entries count, and an unknown type falls back on the report.
  expect(subjectOf('constructor')).toBe('Arbeitsrapport')
})

test('texts of the business count in its own language and in the tone that they are written in', () => {
  // There is no informal body among them. So the informal mail keeps the subject, which has no
  // second form, but takes the usual body, recognised by its unfilled {Anrede}. In French the
  // business's texts are left aside altogether.
  const own = { emailSubjectRechnung: 'Eigener', emailBodyRechnung: 'Sie', emailFooter: 'Gruss' }
  const write = (rest: Partial<MailVoice>) =>
    writeMail({ documentType: 'rechnung' }, voice(own, rest), {})
  expect(write({})).toEqual({ subject: 'Eigener', body: 'Sie\n\nGruss' })
  expect(write({ tone: 'informal' }).subject).toBe('Eigener')
  expect(write({ tone: 'informal' }).body).toMatch(/^\{Anrede\}/)
  expect(write({ language: 'fr' }).subject).toBe('Facture {RechnungNr}')
})

test('the footer closes up where the business left its data empty', () => {
  const name = { firstName: 'Eva', surname: 'Muster', phone: '044 1' }
  expect(composeEmailBody('Text', voice(name))).toBe(
    'Text\n\nFreundliche Grüsse\n\nEva Muster\n\n044 1',
  )
  // Without a first name and surname the company takes their place, and it is still printed only
  // once.
  expect(composeEmailBody('Text', voice({ company: 'Muster AG' }))).toBe(
    'Text\n\nFreundliche Grüsse\n\nMuster AG',
  )
  // The business's own footer holds nothing but an empty value. It shrinks to an empty text, and
  // then no blank lines are added either.
  expect(composeEmailBody('Text', voice({ emailFooter: '{Website}\n' }))).toBe('Text')
  const place = { region: 'AU', city: 'Perth', state: 'WA', postalCode: '6000' }
  expect(composeEmailBody('Text', voice(place))).toMatch(/\nPerth WA 6000$/)
  expect(composeEmailBody('Text', voice({ emailFooterEnabled: false }))).toBe('Text')
})

test.each(Object.keys(LANGUAGE_NAMES))(
  'mails with our own texts say goodbye once in %s',
  (language) => {
    const { t } = getTranslations(language)
    const write = (body: string, settings?: Partial<AppSettings>) =>
      writeUsualMail({ subject: '', body }, voice(settings, { language }), {}).body
    // With an empty body only the footer remains, and its first line is the goodbye of that
    // language.
    const [goodbye = ''] = composeEmailBody('', voice({}, { language })).trim().split('\n')
    for (const text of [t.quittungEmailBody, t.abnahmeEmailBody, t.insuranceEmailBodyDefault]) {
      // These texts end with a greeting paragraph, which has to give way to the footer. With the
      // footer switched off they must keep it, or the mail would end without a goodbye.
      const sentences = text.split('\n\n').slice(0, -1).join('\n\n')
      expect(write(text)).toBe(`${sentences}\n\n${goodbye}`)
      expect(write(text, { emailFooterEnabled: false })).toBe(text)
    }
    // These end with a sentence, so nothing may be cut off before the footer follows.
    for (const text of [t.quittungEmailBodyDu, t.rentalEmailBody]) {
      expect(write(text)).toBe(`${text}\n\n${goodbye}`)
    }
    for (const documentType of ['rechnung', 'zahlungserinnerung', '1mahnung', '2mahnung']) {
      const { body } = writeMail({ documentType }, voice({}, { language }), {})
      // Read from the end: the footer comes first, and the paragraph before it must close like a
      // sentence. A greeting left over from the template would fail there.
      const [farewell, last] = body.split('\n\n').reverse()
      expect(farewell).toBe(goodbye)
      expect(last).toMatch(/[.!?]$/)
    }
  },
)

test('the mail app of the phone signs by itself', () => {
  const phone = { isNativePlatform: () => true, getPlatform: () => 'android' }
  vi.stubGlobal('window', { Capacitor: phone })
  expect(composeEmailBody('Text', voice())).toBe('Text')
  // Mails sent by SMTP don't pass through the phone's mail app, so the footer is needed again.
  expect(composeEmailBody('Text', voice({ androidEmailMode: 'smtp' }))).toMatch(/Grüsse/)
})

test('the mail of a job greets its customer and names the car', () => {
  // The id is a number on both sides, since customerOf compares without converting.
  const customers = [{ id: 7, surname: 'Meier', salutation: 'mrs', firstName: 'Eva' } as const]
  const estimatePayload = { customerId: 7, vehicle: { make: 'VW', licensePlate: 'ZH 1' } }
  const job = { id: 'a', reportNumber: 'R-1', totalCHF: 980.5, estimatePayload }
  const variables = resolveJobTemplateVars(job, voice(), { customers })
  expect(variables).toMatchObject({
    Kunde: 'Eva Meier',
    Salutation: 'Sehr geehrte Frau Meier',
    Vehicle: 'VW',
    Betrag: '980.50',
    KVANr: 'R-1',
    Zahlungsfrist: '30',
  })
  // An empty value closes up together with whatever joined it to the report number. With no
  // document type the mail is that of a report.
  const emptyCar = { ...variables, Fahrzeug: '' }
  expect(writeMail({}, voice(), emptyCar).subject).toBe('Arbeitsrapport R-1')
})

test('a credit note names itself and the invoice that it credits', () => {
  const creditNote = { id: 'g', invoiceNumber: 'GS-1', creditNoteForInvoiceNumber: 'RE-9' }
  // The 10 days of the document itself win over the usual 30. Without a customer the salutation is
  // the general one.
  const invoice = { ...creditNote, invoiceType: 'credit_note' as const, paymentTermsDays: 10 }
  expect(resolveInvoiceTemplateVars(invoice, null, voice())).toMatchObject({
    Anrede: 'Sehr geehrte Damen und Herren',
    RechnungNr: 'RE-9',
    GutschriftNr: 'GS-1',
    Zahlungsfrist: '10',
  })
})

test.each<[string, Partial<ToneContext>, string]>([
  ['a friend', {}, 'informal'],
  ['a Dutch friend', { language: 'nl' }, 'informal'],
  ['a French friend', { language: 'fr' }, 'formal'],
  ['an Australian', { settings: { region: 'AU' } }, 'formal'],
  ['anybody where the form is off', { settings: { emailPerDuEnabled: false } }, 'formal'],
  ['an insurer', { invoiceSubType: 'insurance_full' }, 'formal'],
  ['the customer of a split invoice', { invoiceSubType: 'customer_deductible' }, 'informal'],
  ['several people', { isRecipientAmbiguous: true }, 'formal'],
])('the tone for %s', (_, context, tone) => {
  // The customer is on familiar terms in every row, so each "formal" comes from the context alone.
  // A row's `settings` replace the empty ones as a whole.
  expect(resolveEmailTone({ perDu: true }, { settings: {}, language: 'de', ...context })).toBe(tone)
})
