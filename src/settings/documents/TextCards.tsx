/*
 * Cards for texts that a business can word in its own way: the assignment, the file names and the
 * invoice. They pass DefaultedText the name of a settings field and the usual text, and leave
 * reading and writing that field to it. The card for file names also reads the settings itself,
 * because it previews the names with sample values.
 */
import { getContactPlaceholders } from '../../engine/regions/contactPlaceholders'
import {
  DEFAULT_FILENAME_TEMPLATE_INVOICE,
  DEFAULT_FILENAME_TEMPLATE_RAPPORT,
  resolveFilenameTemplate,
} from '../../host/jobFolders/filenameTemplates'
import { useI18n } from '../../locales/LocaleProvider'
import { useSettings } from '../../storage/stores/settings'
import { localizeTemplatePlaceholders } from '../../utils/templateVariables'
import { DefaultedText } from '../fields/DefaultedText'
import { Placeholders } from '../fields/Placeholders'
import { SampleInvoiceButton } from '../fields/SampleInvoiceButton'

export function AssignmentTextsCard() {
  // The usual paragraphs come straight from the texts of the language, with no placeholders to
  // localize.
  const { t } = useI18n()
  return (
    <div className="space-y-3">
      <p className="text-ink-soft text-sm">{t.abtretungTextHint}</p>
      <DefaultedText
        field="abtretungPara1"
        rows={3}
        label={t.abtretungPara1Label}
        usual={t.abtretungConsentPara1}
      />
      <DefaultedText
        field="abtretungPara2"
        rows={3}
        label={t.abtretungPara2Label}
        usual={t.abtretungConsentPara2}
      />
    </div>
  )
}

/**
 * The keys are the names of the placeholders that resolveFilenameTemplate fills, so they have to
 * match those in the templates.
 */
const SAMPLE = { Kunde: 'Carrosserie Muster', Datum: '2026-03-11' }
const JOB_SAMPLE = {
  ...SAMPLE,
  Nr: 'ARB-001',
  Fahrzeug: 'Ford Kuga',
}
const INVOICE_SAMPLE = { ...SAMPLE, Nr: 'RE-22-004' }

export function FileNamesCard() {
  const { t, locale } = useI18n()
  const job = useSettings((settings) => settings.filenameTemplateRapport)
  const invoice = useSettings((settings) => settings.filenameTemplateInvoice)
  // The sample plate depends on the region, so it is added at render time and does not stand in
  // JOB_SAMPLE.
  const plate = useSettings((settings) => getContactPlaceholders(settings.region).plate)
  // The ending is added here and is no part of the template: one that resolves to 'RE-22-004' is
  // shown as 'RE-22-004.pdf'. An empty setting is previewed with the default template, in its form
  // before localizing, while the field shows the localized one.
  const preview = (template: string, sample: { [name: string]: string }) =>
    `${t.vorschau}: ${resolveFilenameTemplate(template, sample)}.pdf`
  return (
    <div className="space-y-3">
      <p className="text-ink-soft text-sm">{t.filenameTemplateScope}</p>
      <Placeholders
        label={t.filenameTemplateHint.replace(/:$/, '')}
        names="Nr Fahrzeug Kennzeichen Kunde Datum"
      />
      <p className="text-ink-soft text-xs">{t.filenameKennzeichenFallback}</p>
      <DefaultedText
        field="filenameTemplateRapport"
        label={t.filenameTemplateRapportLabel}
        usual={localizeTemplatePlaceholders(DEFAULT_FILENAME_TEMPLATE_RAPPORT, locale)}
        hint={preview(job || DEFAULT_FILENAME_TEMPLATE_RAPPORT, {
          ...JOB_SAMPLE,
          Kennzeichen: plate,
        })}
      />
      <DefaultedText
        field="filenameTemplateInvoice"
        label={t.filenameTemplateInvoiceLabel}
        usual={localizeTemplatePlaceholders(DEFAULT_FILENAME_TEMPLATE_INVOICE, locale)}
        hint={preview(invoice || DEFAULT_FILENAME_TEMPLATE_INVOICE, INVOICE_SAMPLE)}
      />
    </div>
  )
}

/**
 * Each row holds the settings field, the key of its label and the key of its usual text, in the
 * order of the card. The const assertion keeps them as exact keys, so that the compiler can check
 * t[label] and t[usual]. The card for invoice texts in documentCards lists the same fields with
 * the same labels.
 */
const INTROS = [
  ['invoiceIntroCompany', 'invoiceIntroCompanyLabel', 'pdfDefaultCompanyIntroText'],
  ['invoiceIntroPrivateMale', 'invoiceIntroMaleLabel', 'pdfDefaultMaleIntroText'],
  ['invoiceIntroPrivateFemale', 'invoiceIntroFemaleLabel', 'pdfDefaultFemaleIntroText'],
  ['invoiceClosingText', 'invoiceClosingLabel', 'pdfDefaultClosingText'],
] as const

export function InvoiceTextsCard() {
  const { t, locale } = useI18n()
  return (
    <div className="space-y-3">
      <p className="text-ink-soft text-sm">
        {t.rechnungstextPdfScopeHint} {t.invoiceIntroHint}
      </p>
      <Placeholders label={t.platzhalterLabel} names="Nachname Zahlungsfrist" />
      {INTROS.map(([field, label, usual]) => (
        <DefaultedText
          key={field}
          field={field}
          rows={3}
          label={t[label]}
          usual={localizeTemplatePlaceholders(t[usual], locale)}
        />
      ))}
      <SampleInvoiceButton />
    </div>
  )
}
