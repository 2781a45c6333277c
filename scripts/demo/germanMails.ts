/*
 * Builds the German text settings of a business from its own details: subjects and bodies for
 * reports, estimates, invoices, reminders and credit notes, plus a closing line and a footer. The
 * sender's data is written in at once, while names in plain braces such as {invoiceNumber} remain
 * in the result as placeholders. The region settles the wording first, and the shared letter frame
 * then picks it up for each body.
 */
import type { AppSettings } from '../../src/records/types/settings'

/**
 * `Required` makes each of these details mandatory, since a missing one would appear as
 * "undefined" in the texts.
 */
type Sender = Required<
  Pick<
    AppSettings,
    'company' | 'inhaber' | 'street' | 'postalCode' | 'city' | 'phone' | 'email' | 'region'
  >
>

/** The mails and closing words of a business that writes German. */
export function writeGermanMails(sender: Sender): AppSettings {
  const { company, inhaber, street, postalCode, city, phone, email, region } = sender
  // Swiss German writes "ss" for "ß" and says "innert"; every region other than CH gets the other
  // wording.
  const [within, greeting] =
    region === 'CH' ? ['innert', 'Freundliche Grüsse'] : ['innerhalb von', 'Freundliche Grüße']
  // Puts salutation and greeting around the text, so a body passes just its middle part. The owner
  // signs unless a signature is given, as the report does to add the company on a second line.
  const write = (text: string, signature = inhaber) =>
    `Sehr geehrte Damen und Herren,\n\n${text}\n\n${greeting}\n${signature}`
  // Braces without a dollar sign are plain text even inside backticks, so {Zahlungsfrist} survives
  // while ${within} is replaced here.
  return {
    invoiceClosingText: `Zahlbar ${within} {Zahlungsfrist} Tagen netto. Vielen Dank für Ihren Auftrag.`,
    emailSubjectRapport: `Arbeitsrapport {reportNumber} - ${company}`,
    emailBodyRapport: write(
      'anbei erhalten Sie den Arbeitsrapport {reportNumber} zu Ihrem Fahrzeug. Bei Fragen sind wir gerne für Sie da.',
      `${inhaber}\n${company}`,
    ),
    emailSubjectPark: `Parkschaden-Rapport {reportNumber} - ${company}`,
    emailBodyPark: write('anbei erhalten Sie den Parkschaden-Rapport {reportNumber}.'),
    emailSubjectKVA: `Kostenvoranschlag {reportNumber} - ${company}`,
    emailBodyKVA: write(
      'anbei erhalten Sie den Kostenvoranschlag {reportNumber} für Ihr Fahrzeug.',
    ),
    emailSubjectRechnung: `Rechnung {invoiceNumber} - ${company}`,
    emailBodyRechnung: write(
      `anbei erhalten Sie die Rechnung {invoiceNumber}. Bitte überweisen Sie den Betrag ${within} {Zahlungsfrist} Tagen auf unser Konto.`,
    ),
    emailSubject1Mahnung: '1. Mahnung – Rechnung {invoiceNumber}',
    emailBody1Mahnung: write(
      `die Rechnung {invoiceNumber} vom {invoiceDate} ist noch offen. Bitte begleichen Sie den offenen Betrag ${within} 10 Tagen.`,
    ),
    emailSubject2Mahnung: '2. Mahnung – Rechnung {invoiceNumber}',
    emailBody2Mahnung: write(
      'trotz unserer ersten Mahnung ist die Rechnung {invoiceNumber} noch offen. Wir bitten Sie dringend um sofortige Zahlung.',
    ),
    emailSubjectGutschrift: 'Gutschrift {invoiceNumber}',
    emailBodyGutschrift: write('anbei erhalten Sie die Gutschrift zur Rechnung {invoiceNumber}.'),
    emailFooter: `${company}\n${street}, ${postalCode} ${city}\n${phone} · ${email}`,
  }
}
