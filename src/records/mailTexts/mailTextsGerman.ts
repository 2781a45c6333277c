/*
 * Supplies the German wording of the document mails in a formal and a familiar tone. The formal
 * set holds subjects, bodies and footer; the familiar one holds bodies alone, so it cannot serve
 * as a full template set by itself. Both are built from the same helpers when the module loads,
 * with blank lines between paragraphs and the placeholders still in place. The spelling is Swiss,
 * with "ss" where Germany writes "ß", as in "Grüsse".
 */
import { type EmailBodies, type EmailTemplateSet, mailFooter, paragraphs } from './mailTextParts'

/**
 * Addresses the reader as "Sie" and opens with the same general words that buildEmailSalutation
 * gives for a company. No comma follows them, so the next paragraph starts with a capital letter.
 * The first "Mahnung" presupposes the payment reminder and the second one earlier "Mahnungen", so
 * the order of sending matters. In the footer {Vorname} and {Nachname} belong to the signature,
 * whereas in a greeting the same names stand for the customer.
 */
export const GERMAN_MAIL_TEXTS: EmailTemplateSet = {
  subjectRapport: 'Arbeitsrapport {RapportNr} – {Fahrzeug}',
  subjectPark: 'Parkschadenrapport {RapportNr} – {Fahrzeug}',
  subjectKVA: 'Kostenvoranschlag {KVANr} – {Fahrzeug}',
  subjectRechnung: 'Rechnung {RechnungNr}',
  subjectZahlungserinnerung: 'Zahlungserinnerung — Rechnung {RechnungNr}',
  subject1Mahnung: '1. Mahnung — Rechnung {RechnungNr}',
  subject2Mahnung: '2. Mahnung — Rechnung {RechnungNr}',
  subjectGutschrift: 'Gutschrift {GutschriftNr} zu Rechnung {RechnungNr}',
  bodyRapport: paragraphs(
    'Sehr geehrte Damen und Herren',
    'Im Anhang finden Sie den Arbeitsrapport {RapportNr} für Ihr Fahrzeug {Fahrzeug}.',
    'Bei Fragen stehen wir Ihnen gerne zur Verfügung.',
  ),
  bodyPark: paragraphs(
    'Sehr geehrte Damen und Herren',
    'Im Anhang finden Sie den Parkschadenrapport {RapportNr} für Ihr Fahrzeug {Fahrzeug}.',
    'Bei Fragen stehen wir Ihnen gerne zur Verfügung.',
  ),
  bodyKVA: paragraphs(
    'Sehr geehrte Damen und Herren',
    'Im Anhang finden Sie den Kostenvoranschlag {KVANr} für Ihr Fahrzeug {Fahrzeug}.',
    'Bei Fragen stehen wir Ihnen gerne zur Verfügung.',
  ),
  bodyRechnung: paragraphs(
    'Sehr geehrte Damen und Herren',
    'Wir danken für Ihren Auftrag. Im Anhang finden Sie die Rechnung {RechnungNr}.',
    'Für Rückfragen zu dieser Rechnung stehen wir jederzeit gerne zur Verfügung.',
  ),
  bodyZahlungserinnerung: paragraphs(
    'Sehr geehrte Damen und Herren',
    'Wir möchten Sie freundlich daran erinnern, dass die Rechnung {RechnungNr} noch offen ist. Wir bitten Sie, den ausstehenden Betrag innerhalb der nächsten 10 Tage zu überweisen.',
    'Sollte sich Ihre Zahlung mit diesem Schreiben gekreuzt haben, betrachten Sie diese Erinnerung bitte als gegenstandslos.',
    'Für Rückfragen stehen wir Ihnen jederzeit gerne zur Verfügung.',
  ),
  body1Mahnung: paragraphs(
    'Sehr geehrte Damen und Herren',
    'Trotz unserer Zahlungserinnerung konnten wir leider noch keinen vollständigen Zahlungseingang für die Rechnung {RechnungNr} feststellen.',
    'Wir bitten Sie, den offenen Betrag umgehend zu überweisen. Sollten Sie Fragen zur Rechnung haben, kontaktieren Sie uns bitte.',
    'Mit freundlichen Grüssen',
  ),
  body2Mahnung: paragraphs(
    'Sehr geehrte Damen und Herren',
    'Leider ist die Rechnung {RechnungNr} trotz unserer bisherigen Mahnungen weiterhin nicht vollständig bezahlt.',
    'Wir fordern Sie hiermit letztmalig auf, den ausstehenden Betrag innerhalb von 10 Tagen zu begleichen. Sollte die Zahlung ausbleiben, behalten wir uns weitere Schritte vor.',
    'Mit freundlichen Grüssen',
  ),
  bodyGutschrift: paragraphs(
    'Sehr geehrte Damen und Herren',
    'Im Anhang erhalten Sie die Gutschrift {GutschriftNr} zu unserer Rechnung {RechnungNr}.',
    'Für Rückfragen stehen wir jederzeit gerne zur Verfügung.',
  ),
  footer: mailFooter('Freundliche Grüsse'),
}

/**
 * Uses "du" throughout and leaves the greeting to {Anrede}, which fills the first paragraph alone,
 * for example with "Hoi Eva". The sentence after it begins with a capital letter and so fits a
 * greeting with or without a closing sign, such as "Sali Eva!". The deadlines match the formal
 * bodies: 10 days in the payment reminder and in the second "Mahnung", no number in the first. A
 * new body key in EmailTemplateSet must be added here too, because EmailBodies picks up each key
 * that starts with "body".
 */
export const GERMAN_FAMILIAR_BODIES: EmailBodies = {
  bodyRapport: paragraphs(
    '{Anrede}',
    'Im Anhang findest du den Arbeitsrapport {RapportNr} für dein Fahrzeug {Fahrzeug}.',
    'Bei Fragen melde dich einfach.',
  ),
  bodyPark: paragraphs(
    '{Anrede}',
    'Im Anhang findest du den Parkschadenrapport {RapportNr} für dein Fahrzeug {Fahrzeug}.',
    'Bei Fragen melde dich einfach.',
  ),
  bodyKVA: paragraphs(
    '{Anrede}',
    'Im Anhang findest du den Kostenvoranschlag {KVANr} für dein Fahrzeug {Fahrzeug}.',
    'Bei Fragen melde dich einfach.',
  ),
  bodyRechnung: paragraphs(
    '{Anrede}',
    'Vielen Dank für deinen Auftrag. Im Anhang findest du die Rechnung {RechnungNr}.',
    'Bei Fragen melde dich einfach.',
  ),
  bodyZahlungserinnerung: paragraphs(
    '{Anrede}',
    'Kleine Erinnerung: Die Rechnung {RechnungNr} ist noch offen. Kannst du den Betrag in den nächsten 10 Tagen überweisen?',
    'Falls sich deine Zahlung mit dieser Nachricht gekreuzt hat, ist die Erinnerung natürlich hinfällig.',
  ),
  body1Mahnung: paragraphs(
    '{Anrede}',
    'Trotz unserer Erinnerung ist für die Rechnung {RechnungNr} noch keine vollständige Zahlung bei uns eingegangen.',
    'Bitte überweise den offenen Betrag so bald wie möglich. Wenn etwas unklar ist, melde dich bei uns.',
  ),
  body2Mahnung: paragraphs(
    '{Anrede}',
    'Die Rechnung {RechnungNr} ist trotz unserer bisherigen Mahnungen weiterhin offen.',
    'Wir bitten dich letztmals, den ausstehenden Betrag innerhalb von 10 Tagen zu begleichen. Andernfalls müssen wir weitere Schritte einleiten.',
  ),
  bodyGutschrift: paragraphs(
    '{Anrede}',
    'Im Anhang erhältst du die Gutschrift {GutschriftNr} zu unserer Rechnung {RechnungNr}.',
    'Bei Fragen melde dich einfach.',
  ),
}
