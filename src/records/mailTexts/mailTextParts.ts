/** Default texts of the mails that carry documents. Placeholders in braces are filled by the sender. */
export type EmailTemplateSet = {
  subjectRapport: string
  subjectPark: string
  subjectKVA: string
  subjectRechnung: string
  subjectZahlungserinnerung: string
  subject1Mahnung: string
  subject2Mahnung: string
  subjectGutschrift: string
  bodyRapport: string
  bodyPark: string
  bodyKVA: string
  bodyRechnung: string
  bodyZahlungserinnerung: string
  body1Mahnung: string
  body2Mahnung: string
  bodyGutschrift: string
  /** Closing formula and signature. */
  footer: string
}

export type EmailBodies = Pick<EmailTemplateSet, Extract<keyof EmailTemplateSet, `body${string}`>>

export function paragraphs(...texts: string[]): string {
  return texts.join('\n\n')
}

export function mailFooter(closingFormula: string): string {
  return paragraphs(
    closingFormula,
    '{Vorname} {Nachname}',
    '{Strasse}\n{PLZ} {Ort}',
    '{Telefon}\n{FirmaEmail}\n{Website}',
  )
}
