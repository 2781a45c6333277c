/*
 * Describes the cards for documents as plain data: where each one stands, which settings it holds
 * and which component draws it. A list of this type is what useSettingsTabs filters and groups by
 * tab. The components come in through dynamic imports, so this list can be read without loading
 * them. What a card sets is listed here by hand, so a field added to a component needs its entry
 * here too.
 */
import { lazyPart } from '../../ui/LazyPart'
import { isAustralian, isNotAustralian, type SettingsCard } from '../settingsCard'

/**
 * Spread first in each card, so that an effect named after it wins: numbering has 'nextDocument'
 * and the file names have 'device', the others keep 'documents'. Put last, the spread would
 * overwrite both.
 */
const shared = { tab: 'dokumente', effect: 'documents' } as const

/**
 * Grouping by tab keeps this order. Entries without a field name a label that stands for no single
 * setting, such as the heading of a series. All report series share reportPrefixes and
 * reportCounters, so one entry each is enough for them. The headings of work reports come in two
 * pairs, one for Australia and one for elsewhere, in step with the titles that NumberingCard picks
 * by region. A label changed there has to change here as well.
 */
export const documentCards: readonly SettingsCard[] = [
  {
    ...shared,
    section: 'numbering',
    title: 'numberingSettings',
    effect: 'nextDocument',
    settings: [
      { label: 'praefixLabel', field: 'reportPrefixes' },
      { label: 'naechsteNr', field: 'reportCounters' },
      { label: 'invoicePrefix', field: 'invoicePrefix' },
      { label: 'naechsteRechnungsnummer', field: 'invoiceNextNumberStr' },
      { label: 'offerExistingInvoiceGapsLabel', field: 'offerExistingInvoiceGaps' },
      { label: 'creditNotePrefix', field: 'creditNotePrefix' },
      { label: 'naechsteGutschriftNr', field: 'creditNoteNextNumberStr' },
      { label: 'abtretungPrefixLabel', field: 'assignmentPrefix' },
      { label: 'naechsteAbtretungNr', field: 'assignmentNextNumber' },
      { label: 'numberingGroupKvHagel' },
      { label: 'numberingGroupKvPark' },
      { label: 'numberingGroupRapportHagel', isShown: isNotAustralian },
      { label: 'numberingGroupRapportPark', isShown: isNotAustralian },
      { label: 'numberingGroupRapportHagelAu', isShown: isAustralian },
      { label: 'numberingGroupRapportParkAu', isShown: isAustralian },
      { label: 'numberingGroupQuittung' },
      { label: 'numberingGroupRechnung' },
      { label: 'numberingGroupGutschrift' },
      { label: 'numberingGroupAbtretung' },
    ],
    part: lazyPart(async () => (await import('./NumberingCard')).NumberingCard),
  },
  {
    ...shared,
    section: 'invoice-texts',
    title: 'rechnungstextAnrede',
    settings: [
      { label: 'invoiceIntroCompanyLabel', field: 'invoiceIntroCompany' },
      { label: 'invoiceIntroMaleLabel', field: 'invoiceIntroPrivateMale' },
      { label: 'invoiceIntroFemaleLabel', field: 'invoiceIntroPrivateFemale' },
      { label: 'invoiceClosingLabel', field: 'invoiceClosingText' },
    ],
    part: lazyPart(async () => (await import('./TextCards')).InvoiceTextsCard),
  },
  {
    ...shared,
    section: 'invoice-rows',
    title: 'invoiceRowDetailTemplateTitle',
    settings: [
      { label: 'invoiceRowDetailEnabledLabel', field: 'invoiceRowDetailEnabled' },
      { label: 'invoiceRowDetailTemplateLabel', field: 'invoiceRowDetailTemplate' },
      { label: 'invoiceRowFiguresLabel', field: 'invoiceRowFiguresEnabled' },
      { label: 'invoiceRowFiguresSubLabel', field: 'invoiceRowFiguresSubEnabled' },
      { label: 'invoiceShowDamageTypeLabel', field: 'invoiceShowDamageType' },
      { label: 'invoiceShowDiscountLabel', field: 'invoiceShowDiscount' },
    ],
    part: lazyPart(async () => (await import('./RowDetailsCard')).RowDetailsCard),
  },
  {
    ...shared,
    section: 'file-names',
    title: 'filenameTemplateTitle',
    effect: 'device',
    settings: [
      { label: 'filenameTemplateRapportLabel', field: 'filenameTemplateRapport' },
      { label: 'filenameTemplateInvoiceLabel', field: 'filenameTemplateInvoice' },
    ],
    part: lazyPart(async () => (await import('./TextCards')).FileNamesCard),
  },
  {
    ...shared,
    section: 'assignment-texts',
    title: 'abtretungserklaerungTitle',
    isFolded: true,
    settings: [
      { label: 'abtretungPara1Label', field: 'abtretungPara1' },
      { label: 'abtretungPara2Label', field: 'abtretungPara2' },
    ],
    part: lazyPart(async () => (await import('./TextCards')).AssignmentTextsCard),
  },
  {
    ...shared,
    section: 'receipt-signature',
    title: 'receiptOperatorSignatureTitle',
    isFolded: true,
    settings: [
      { label: 'receiptOperatorSignatureNameLabel', field: 'receiptOperatorSignedBy' },
      { label: 'receiptOperatorSignatureClear', field: 'receiptOperatorSignature' },
      { label: 'unterschrift' },
    ],
    part: lazyPart(async () => (await import('./ReceiptSignatureCard')).ReceiptSignatureCard),
  },
]
