/*
 * Supplies the wording of one payment reminder that covers several invoices, as a subject and a
 * body that still hold placeholders. Each table has the same three levels in one language or form
 * of address, and `BY_LANGUAGE` sorts the tables by language and tone. `getSeveralReminder` picks
 * the entry by region and language, then the letter by tone and level, and puts the salutation in
 * front. {Anrede} and {RechnungNr} are still unfilled in the result. No state is kept between
 * calls.
 */
import type { Maybe } from '../../engine/types'
import { ownEntry } from '../../engine/values'
import type { Reminder } from '../invoices/dunningLevels'
import type { MailTone } from './emailTemplates'

/** The subject, then the paragraphs below the salutation. */
type Letters = { readonly [Level in Reminder]: readonly [subject: string, ...text: string[]] }

/**
 * The keys are the values of `Reminder`, not text for the reader, so they stay German in every
 * table. `Letters` is mapped over that type: a level added there doesn't compile until each table
 * has it. {RechnungNr} stands behind a plural noun in the subject and in the first paragraph; the
 * closing paragraph does without it. The first and the last level give 10 days, while the middle
 * one asks for payment at once and names no period.
 */
const GERMAN: Letters = {
  Zahlungserinnerung: [
    'Zahlungserinnerung — Rechnungen {RechnungNr}',
    'Wir möchten Sie freundlich daran erinnern, dass die Rechnungen {RechnungNr} noch offen sind. Wir bitten Sie, die ausstehenden Beträge innerhalb der nächsten 10 Tage zu überweisen.',
    'Sollte sich Ihre Zahlung mit diesem Schreiben gekreuzt haben, betrachten Sie diese Erinnerung bitte als gegenstandslos.',
  ],
  '1. Mahnung': [
    '1. Mahnung — Rechnungen {RechnungNr}',
    'Trotz unserer Zahlungserinnerung konnten wir leider noch keinen vollständigen Zahlungseingang für die Rechnungen {RechnungNr} feststellen.',
    'Wir bitten Sie, die offenen Beträge umgehend zu überweisen. Sollten Sie Fragen zu den Rechnungen haben, kontaktieren Sie uns bitte.',
  ],
  '2. Mahnung': [
    '2. Mahnung — Rechnungen {RechnungNr}',
    'Leider sind die Rechnungen {RechnungNr} trotz unserer bisherigen Mahnungen weiterhin nicht vollständig bezahlt.',
    'Wir fordern Sie hiermit letztmalig auf, die ausstehenden Beträge innerhalb von 10 Tagen zu begleichen. Sollte die Zahlung ausbleiben, behalten wir uns weitere Schritte vor.',
  ],
}

/**
 * Addresses the reader as "du". The subjects are read from `GERMAN` while the module loads, so
 * `GERMAN` has to be declared above, and a subject changed there changes here too. Only the
 * paragraphs are separate: a new payment period has to be entered in both tables.
 */
const FAMILIAR_GERMAN: Letters = {
  Zahlungserinnerung: [
    GERMAN.Zahlungserinnerung[0],
    'Kleine Erinnerung: Die Rechnungen {RechnungNr} sind noch offen. Kannst du die Beträge in den nächsten 10 Tagen überweisen?',
    'Falls sich deine Zahlung mit dieser Nachricht gekreuzt hat, ist die Erinnerung natürlich hinfällig.',
  ],
  '1. Mahnung': [
    GERMAN['1. Mahnung'][0],
    'Trotz unserer Erinnerung ist für die Rechnungen {RechnungNr} noch keine vollständige Zahlung bei uns eingegangen.',
    'Bitte überweise die offenen Beträge so bald wie möglich. Wenn etwas unklar ist, melde dich bei uns.',
  ],
  '2. Mahnung': [
    GERMAN['2. Mahnung'][0],
    'Die Rechnungen {RechnungNr} sind trotz unserer bisherigen Mahnungen weiterhin offen.',
    'Wir bitten dich letztmals, die ausstehenden Beträge innerhalb von 10 Tagen zu begleichen. Andernfalls müssen wir weitere Schritte einleiten.',
  ],
}

/**
 * Serves both tones, so its wording has to suit a formal letter as well as a familiar one. The
 * title of the last level is "Final Reminder" and not a number, which fits only as long as no
 * level comes after it.
 */
const ENGLISH: Letters = {
  Zahlungserinnerung: [
    'Payment Reminder — Invoices {RechnungNr}',
    'We would like to kindly remind you that invoices {RechnungNr} are still outstanding. We ask that you transfer the outstanding amounts within the next 10 days.',
    'If your payment has crossed with this reminder, please disregard this notice.',
  ],
  '1. Mahnung': [
    'First Reminder — Invoices {RechnungNr}',
    'Despite our payment reminder, we have unfortunately not yet received full payment for invoices {RechnungNr}.',
    'We ask that you transfer the outstanding amounts immediately. If you have any questions regarding the invoices, please contact us.',
  ],
  '2. Mahnung': [
    'Final Reminder — Invoices {RechnungNr}',
    'Invoices {RechnungNr} have still not been paid in full despite our previous reminders.',
    'We hereby request for the last time that you settle the outstanding amounts within 10 days. Should payment not be received, we reserve the right to take further action.',
  ],
}

/**
 * Unlike the German and English letters, the first two levels also ask for the invoice numbers to
 * be given with the transfer. The period is spelled out ("dix jours"), so a search for "10"
 * doesn't find it when the period changes.
 */
const FRENCH: Letters = {
  Zahlungserinnerung: [
    'Rappel de paiement — factures {RechnungNr}',
    'Nous nous permettons de vous rappeler que les factures {RechnungNr} ne sont pas encore entièrement réglées. Nous vous prions de virer les montants dus dans les dix prochains jours en indiquant les numéros de facture.',
    'Si votre paiement a croisé ce message, veuillez ne pas tenir compte de ce rappel.',
  ],
  '1. Mahnung': [
    '1re relance — factures {RechnungNr}',
    "Malgré notre rappel de paiement, nous n'avons malheureusement pas encore reçu le règlement complet des factures {RechnungNr}.",
    'Nous vous prions de virer les montants dus sans délai en indiquant les numéros de facture. Si vous avez des questions concernant les factures, veuillez nous contacter.',
  ],
  '2. Mahnung': [
    '2e relance — factures {RechnungNr}',
    'Malheureusement, les factures {RechnungNr} ne sont toujours pas entièrement réglées malgré nos relances précédentes.',
    "Nous vous demandons pour la dernière fois de régler les montants dus dans un délai de dix jours. À défaut de paiement, nous nous réservons le droit d'engager d'autres démarches.",
  ],
}

/**
 * Keeps to the formal "Lei" with its capitals ("ricordarLe", "Suo"), also where the informal tone
 * is asked for, because both tones lead to this table. The request for the invoice numbers stands
 * in the first two levels, as in French.
 */
const ITALIAN: Letters = {
  Zahlungserinnerung: [
    'Sollecito di pagamento — fatture {RechnungNr}',
    'Desideriamo ricordarLe cortesemente che le fatture {RechnungNr} risultano ancora aperte. La preghiamo di versare gli importi dovuti entro i prossimi dieci giorni indicando i numeri delle fatture.',
    'Se il Suo pagamento si è incrociato con questo messaggio, La preghiamo di considerare nullo il presente sollecito.',
  ],
  '1. Mahnung': [
    '1º sollecito — fatture {RechnungNr}',
    'Nonostante il nostro sollecito di pagamento, purtroppo non abbiamo ancora ricevuto il pagamento completo delle fatture {RechnungNr}.',
    'La preghiamo di versare immediatamente gli importi dovuti indicando i numeri delle fatture. In caso di domande sulle fatture, La preghiamo di contattarci.',
  ],
  '2. Mahnung': [
    '2º sollecito — fatture {RechnungNr}',
    'Purtroppo le fatture {RechnungNr} non risultano ancora interamente pagate nonostante i nostri solleciti precedenti.',
    "La invitiamo per l'ultima volta a saldare gli importi dovuti entro dieci giorni. In caso di mancato pagamento ci riserviamo di intraprendere ulteriori passi.",
  ],
}

/**
 * Uses the formal "usted" for both tones. The middle level says that the payment is not complete,
 * and not that none has come, so the sentence also holds after a part payment.
 */
const SPANISH: Letters = {
  Zahlungserinnerung: [
    'Recordatorio de pago — facturas {RechnungNr}',
    'Le recordamos amablemente que las facturas {RechnungNr} siguen pendientes de pago. Le rogamos que transfiera los importes pendientes en los próximos diez días, indicando los números de factura.',
    'Si su pago se ha cruzado con este mensaje, le rogamos que no tenga en cuenta este recordatorio.',
  ],
  '1. Mahnung': [
    '1.º requerimiento — facturas {RechnungNr}',
    'A pesar de nuestro recordatorio de pago, lamentablemente aún no hemos recibido el pago completo de las facturas {RechnungNr}.',
    'Le rogamos que transfiera los importes pendientes de inmediato, indicando los números de factura. Si tiene alguna pregunta sobre las facturas, póngase en contacto con nosotros.',
  ],
  '2. Mahnung': [
    '2.º requerimiento — facturas {RechnungNr}',
    'Lamentablemente, las facturas {RechnungNr} siguen sin pagarse por completo a pesar de nuestros requerimientos anteriores.',
    'Le requerimos por última vez que abone los importes pendientes en un plazo de diez días. Si no recibimos el pago, nos reservamos el derecho de tomar otras medidas.',
  ],
}

/**
 * Both tones share this table. The requests are about the amounts ("sejam transferidos", "sejam
 * pagos") and not about what the reader should do, which keeps them polite without a choice
 * between forms of address.
 */
const PORTUGUESE: Letters = {
  Zahlungserinnerung: [
    'Lembrete de pagamento — faturas {RechnungNr}',
    'Gostaríamos de lembrar que as faturas {RechnungNr} ainda estão em aberto. Solicitamos que os valores pendentes sejam transferidos nos próximos dez dias, informando os números das faturas.',
    'Caso o seu pagamento tenha se cruzado com esta mensagem, por favor desconsidere este lembrete.',
  ],
  '1. Mahnung': [
    '1ª cobrança — faturas {RechnungNr}',
    'Apesar do nosso lembrete de pagamento, infelizmente ainda não recebemos o pagamento integral das faturas {RechnungNr}.',
    'Solicitamos que os valores pendentes sejam transferidos imediatamente, informando os números das faturas. Em caso de dúvidas sobre as faturas, entre em contato conosco.',
  ],
  '2. Mahnung': [
    '2ª cobrança — faturas {RechnungNr}',
    'Infelizmente, as faturas {RechnungNr} ainda não foram pagas integralmente, apesar das nossas cobranças anteriores.',
    'Solicitamos pela última vez que os valores pendentes sejam pagos no prazo de dez dias. Na falta de pagamento, reservamo-nos o direito de tomar outras medidas.',
  ],
}

/**
 * The formal letters, with "u". Their subjects are used by `FAMILIAR_DUTCH` as well, so they must
 * not address the reader in a way that suits one tone only.
 */
const DUTCH: Letters = {
  Zahlungserinnerung: [
    'Betalingsherinnering — facturen {RechnungNr}',
    'Wij willen u er vriendelijk aan herinneren dat de facturen {RechnungNr} nog openstaan. Wij verzoeken u de openstaande bedragen binnen de komende tien dagen over te maken onder vermelding van de factuurnummers.',
    'Heeft uw betaling deze herinnering gekruist, dan kunt u dit bericht als niet verzonden beschouwen.',
  ],
  '1. Mahnung': [
    '1e aanmaning — facturen {RechnungNr}',
    'Ondanks onze betalingsherinnering hebben wij voor de facturen {RechnungNr} helaas nog geen volledige betaling ontvangen.',
    'Wij verzoeken u de openstaande bedragen per omgaande over te maken onder vermelding van de factuurnummers. Hebt u vragen over de facturen, neem dan contact met ons op.',
  ],
  '2. Mahnung': [
    '2e aanmaning — facturen {RechnungNr}',
    'Helaas zijn de facturen {RechnungNr} ondanks onze eerdere aanmaningen nog steeds niet volledig betaald.',
    'Wij verzoeken u hierbij voor de laatste keer de openstaande bedragen binnen tien dagen te voldoen. Blijft de betaling uit, dan behouden wij ons verdere stappen voor.',
  ],
}

/**
 * Says "je" and "we" where the formal letters say "u" and "wij". As with German, the subjects come
 * from the formal table, which has to be declared first. The first two levels ask for the invoice
 * numbers here too, so a change to that request concerns both Dutch tables.
 */
const FAMILIAR_DUTCH: Letters = {
  Zahlungserinnerung: [
    DUTCH.Zahlungserinnerung[0],
    'Een kleine herinnering: de facturen {RechnungNr} staan nog open. Kun je de bedragen binnen de komende tien dagen overmaken en daarbij de factuurnummers vermelden?',
    'Heeft je betaling dit bericht gekruist, dan kun je deze herinnering natuurlijk negeren.',
  ],
  '1. Mahnung': [
    DUTCH['1. Mahnung'][0],
    'Ondanks onze herinnering hebben we voor de facturen {RechnungNr} nog geen volledige betaling ontvangen.',
    'Maak de openstaande bedragen zo snel mogelijk over en vermeld daarbij de factuurnummers. Is er iets onduidelijk, neem dan contact met ons op.',
  ],
  '2. Mahnung': [
    DUTCH['2. Mahnung'][0],
    'De facturen {RechnungNr} staan ondanks onze eerdere aanmaningen nog steeds open.',
    'We vragen je voor de laatste keer de openstaande bedragen binnen tien dagen te betalen. Anders moeten we verdere stappen ondernemen.',
  ],
}

/**
 * Each language needs both tones, or it doesn't compile; where there is one wording, the same
 * table stands under both. Only German and Dutch have a familiar version. A new language needs its
 * table and a line here, as `getSeveralReminder` finds it by this key.
 */
const BY_LANGUAGE: { readonly [language: string]: Readonly<Record<MailTone, Letters>> } = {
  de: { formal: GERMAN, informal: FAMILIAR_GERMAN },
  en: { formal: ENGLISH, informal: ENGLISH },
  fr: { formal: FRENCH, informal: FRENCH },
  it: { formal: ITALIAN, informal: ITALIAN },
  es: { formal: SPANISH, informal: SPANISH },
  pt: { formal: PORTUGUESE, informal: PORTUGUESE },
  nl: { formal: DUTCH, informal: FAMILIAR_DUTCH },
}

/** One letter for several invoices. What the business wrote itself speaks of a single one. */
export function getSeveralReminder(
  level: Reminder,
  region: Maybe<string>,
  tone: MailTone,
  language: Maybe<string>,
) {
  // The region AU goes before the language: AU with "de" still gets the English letters. Elsewhere
  // the language decides, and one without an entry, such as "ja", ends with the German letters
  // instead of an empty mail.
  const texts = ownEntry(BY_LANGUAGE, region === 'AU' ? 'en' : language) ?? BY_LANGUAGE.de
  // The first string is split off as the subject, and however many follow are the paragraphs, so a
  // letter can get another paragraph without a change here. If no letter is found, the defaults
  // give an empty subject and no paragraphs instead of an exception.
  const [subject = '', ...text] = texts?.[tone][level] ?? []
  // Blank lines separate the parts: a letter of three strings gives its subject and a body of
  // salutation, blank line, paragraph, blank line, paragraph. The salutation is added here because
  // it is in none of the tables.
  return { subject, body: ['{Anrede}', ...text].join('\n\n') }
}
