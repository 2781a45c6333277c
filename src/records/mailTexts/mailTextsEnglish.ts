/*
 * Supplies the English wording of the document mails as one constant, in a single formal tone.
 * Each body is joined from paragraphs with blank lines between them, and the footer is the closing
 * formula followed by the signature block. The strings still hold their placeholders, which the
 * sender replaces for each mail.
 */
import { type EmailTemplateSet, mailFooter, paragraphs } from './mailTextParts'

/**
 * The three payment mails build on each other. "First Reminder" already speaks of an earlier
 * payment reminder, and "Final Reminder" of several previous ones, so each text is true only if
 * the mails go out in that order. The 10 days in the payment reminder and in the final one are
 * fixed text, so a different period has to be changed in both bodies. Placeholder names stay
 * German: {RechnungNr} with 1024 turns the invoice subject into "Invoice 1024".
 */
export const ENGLISH_MAIL_TEXTS: EmailTemplateSet = {
  subjectRapport: 'Job {RapportNr} – {Fahrzeug}',
  subjectPark: 'Parking Damage Report {RapportNr} – {Fahrzeug}',
  subjectKVA: 'Cost Estimate {KVANr} – {Fahrzeug}',
  subjectRechnung: 'Invoice {RechnungNr}',
  subjectZahlungserinnerung: 'Payment Reminder — Invoice {RechnungNr}',
  subject1Mahnung: 'First Reminder — Invoice {RechnungNr}',
  subject2Mahnung: 'Final Reminder — Invoice {RechnungNr}',
  subjectGutschrift: 'Credit Note {GutschriftNr} for Invoice {RechnungNr}',
  bodyRapport: paragraphs(
    'Dear Sir or Madam',
    'Please find attached the work report {RapportNr} for your vehicle {Fahrzeug}.',
    'Please do not hesitate to contact us if you have any questions.',
  ),
  bodyPark: paragraphs(
    'Dear Sir or Madam',
    'Please find attached the parking damage report {RapportNr} for your vehicle {Fahrzeug}.',
    'Please do not hesitate to contact us if you have any questions.',
  ),
  bodyKVA: paragraphs(
    'Dear Sir or Madam',
    'Please find attached the cost estimate {KVANr} for your vehicle {Fahrzeug}.',
    'Please do not hesitate to contact us if you have any questions.',
  ),
  bodyRechnung: paragraphs(
    'Dear Sir or Madam',
    'Thank you for your order. Please find attached the invoice {RechnungNr}.',
    'Please do not hesitate to contact us if you have any questions regarding this invoice.',
  ),
  bodyZahlungserinnerung: paragraphs(
    'Dear Sir or Madam',
    'We would like to kindly remind you that invoice {RechnungNr} is still outstanding. We ask that you transfer the outstanding amount within the next 10 days.',
    'If your payment has crossed with this reminder, please disregard this notice.',
    'Please do not hesitate to contact us if you have any questions.',
  ),
  body1Mahnung: paragraphs(
    'Dear Sir or Madam',
    'Despite our payment reminder, we have unfortunately not yet received full payment for invoice {RechnungNr}.',
    'We ask that you transfer the outstanding amount immediately. If you have any questions regarding the invoice, please contact us.',
    'Kind regards',
  ),
  body2Mahnung: paragraphs(
    'Dear Sir or Madam',
    'Invoice {RechnungNr} has still not been paid in full despite our previous reminders.',
    'We hereby request for the last time that you settle the outstanding amount within 10 days. Should payment not be received, we reserve the right to take further action.',
    'Kind regards',
  ),
  bodyGutschrift: paragraphs(
    'Dear Sir or Madam',
    'Please find attached credit note {GutschriftNr} for our invoice {RechnungNr}.',
    'Please do not hesitate to contact us if you have any questions.',
  ),
  footer: mailFooter('Kind regards'),
}
