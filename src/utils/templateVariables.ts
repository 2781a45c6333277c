/** Templates are written with German names; in the English interface each has a second one. */
export const TEMPLATE_VARIABLE_ALIASES: { readonly [german: string]: string } = {
  Nr: 'No',
  RapportNr: 'ReportNo',
  RapportNrs: 'ReportNos',
  KVANr: 'EstimateNo',
  RechnungNr: 'InvoiceNo',
  GutschriftNr: 'CreditNoteNo',
  AuftragsNr: 'OrderNo',
  ChassisNr: 'VIN',
  Fahrzeug: 'Vehicle',
  Kennzeichen: 'Rego',
  Kunde: 'Customer',
  Datum: 'Date',
  Betrag: 'Amount',
  FirmaName: 'CompanyName',
  Zahlungsfrist: 'PaymentTerms',
  Anzahl: 'Count',
  Vorname: 'FirstName',
  Nachname: 'LastName',
  Anrede: 'Salutation',
  Strasse: 'Street',
  PLZ: 'PostCode',
  Ort: 'City',
  Bundesstaat: 'State',
  Telefon: 'Phone',
  FirmaEmail: 'CompanyEmail',
  Website: 'Website',
}

export type TemplateVariables = { [name: string]: string | undefined }

/** A value given under its English name stays. */
export function withEnglishTemplateAliases(variables: TemplateVariables): TemplateVariables {
  const aliases = Object.entries(TEMPLATE_VARIABLE_ALIASES)
    .filter(([german]) => Object.hasOwn(variables, german))
    .map(([german, english]) => [english, variables[german]])
  return { ...Object.fromEntries(aliases), ...variables }
}

export function englishTemplateName(name: string, language: string | undefined) {
  const hasAlias = language === 'en' && Object.hasOwn(TEMPLATE_VARIABLE_ALIASES, name)
  return (hasAlias && TEMPLATE_VARIABLE_ALIASES[name]) || name
}

export const templatePlaceholder = (name: string, language: string | undefined) =>
  `{${englishTemplateName(name, language)}}`

/** Shows a template with the names of the user's language. */
export const localizeTemplatePlaceholders = (template: string, language: string | undefined) =>
  template.replace(/\{([^{}]+)\}/g, (_, name: string) => templatePlaceholder(name, language))

/** A blank after it shows that something was to follow: the comma of "Madame, Monsieur," stays. */
const SEPARATOR_AT_END = /[ \t]*([–—\-·|/][ \t]*|,[ \t]+)$/

/** A placeholder left empty leaves no separator at the end of a line and no blank before a comma. */
export function tidyFilledTemplateText(text: string) {
  return text
    .replace(/[ \t]+([.,;:!?])/g, '$1')
    .replace(/[ \t]{2,}/g, ' ')
    .split('\n')
    .map((line) => line.replace(SEPARATOR_AT_END, '').trimEnd())
    .join('\n')
}
