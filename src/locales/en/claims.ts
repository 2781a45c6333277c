/*
 * Supplies the English wording for insurance claims: assigning a claim to the repairer, customer
 * approvals, the cover letter and e-mails to the insurer, split invoices with an excess, and
 * courtesy car billing. The German object is imported as a type only, so it dictates the keys
 * without being loaded at run time. Nothing is computed here: the entries are plain strings, and a
 * name in braces marks a slot to be filled after lookup. There is no shared state, and the order
 * of entries has no effect. Consent texts sit beside button labels, so an edit here can change
 * what a customer signs.
 */
import type { claims as german } from '../de/claims'

/**
 * A missing, extra or misspelt key is a compile error, so keys change in both languages together.
 * Slot names go unchecked: {Betrag} in abtretungConsentText and {betrag} elsewhere differ by case
 * and must stay as spelt. The two VAT hints describe splits that both add up to the gross: with
 * 1000 net, 100 VAT and 200 excess, a private customer pays 200 and the insurer 900, while a
 * company pays 300 and the insurer 800. insuranceRentalPendingSplitHint quotes the label in
 * insuranceRentalDiscardDrafts, so reword both together. Each \n\n in the mail bodies leaves a
 * blank line between paragraphs.
 */
export const claims: typeof german = {
  abtretungNichtGefunden: 'Assignment not found',
  abtretungInsurerLabel: 'Insurer',
  abtretungSignedNote: 'Recorded digitally and signed on site on',
  abtretungEditWarning:
    'This insurance assignment has already been signed. Editing it makes the signature invalid; it has to be signed again.',
  abtretungEditConfirm: 'Edit and Reset Signature',
  abtretungLocked: 'This insurance assignment has already been sent and can no longer be edited.',
  abtretungDeleteConfirm: 'Delete insurance assignment {number}?',
  abtretungEmailHint: 'The claim documents are sent there.',
  abtretungDeleted: 'Insurance assignment deleted.',
  abtretungSaved: 'Insurance assignment saved.',
  abtretungPdfDownload: 'Download PDF',
  abtretungSignerName: 'Full Name',
  abtretungSignerNamePlaceholder: 'First name Last name',
  abtretungSignerNameHint: 'Appears below the signature on the PDF so that it is clear who signed.',
  abtretungConsentText:
    'I, {Kundenname}, hereby assign my claims against {Versicherung} arising from the insured damage (claim No. {SchadenNr}) to {Firma}. {Firma} is entitled to claim the repair costs of {Betrag} directly from the insurer.',
  abtretungConsentPara1:
    'I hereby assign my claims against the insurer for reimbursement of the repair costs arising from the above incident to the following repairer:',
  abtretungConsentPara2:
    'The repairer is entitled to settle the repair costs directly with the insurer. If the insurer does not pay the costs, or pays only part of them, the vehicle owner remains liable for the outstanding amount.',
  statusErstellt: 'Created',
  statusVersendet: 'Sent',
  abtretungserklaerung: 'Insurance Assignment',
  abtretungserklaerungTitle: 'Insurance Assignment',
  versicherungsnehmer: 'Policyholder',
  versicherungsgesellschaft: 'Insurance Company',
  versicherungsadresse: "Insurer's Address",
  schadensdatum: 'Date of Damage',
  reparaturdatum: 'Repair Date',
  unterschrift: 'Signature',
  unterschriftDesVersicherungsnehmers: "Policyholder's signature",
  erstellenUndUnterschreiben: 'Create & Sign',
  speichernUndUnterschreiben: 'Save & Sign',
  ortDatum: 'Place, date',
  fahrgestellNr: 'VIN',
  addressPlaceholder: 'Street, postcode city',
  auditUpdated: 'updated',
  customerApprovalTitle: 'Customer Approval',
  customerApprovalConfirm: 'Confirm',
  customerApprovalAmountUntaxed: 'Approved Amount',
  customerApprovalAmountLabel: 'Approved Amount (incl. VAT)',
  customerApprovalSignatureLabel: "Customer's Signature",
  customerApprovalConsentText:
    'I hereby confirm that the estimate is correct and authorise the repair.',
  customerApprovalDownload: 'Download PDF',
  customerApprovalSendEmail: 'Send by E-mail',
  customerApprovalSavedNotice: 'Customer approval saved. Download the PDF or send it by e-mail.',
  customerApprovalReSign: 'Approve Again',
  customerApprovalReSignWarningTitle: 'Do you want to take a new signature?',
  customerApprovalReSignReassurance:
    'The current approval (name, date, signature) stays complete in the history. The new approval is saved in addition.',
  customerApprovalReSignConfirm: 'Have It Signed Again',
  customerApprovalReSignHint:
    'Renew the approval (replaces the active signature; the old one stays in the history)',
  currentApprovalLabel: 'Current approval',
  printedNameHint: 'Appears below the signature on the PDF so that it is clear who signed.',
  signedDateLabel: 'Date',
  placeAndDateLabel: 'Place, date',
  signatureRequired: 'A signature is required.',
  approvedOn: 'Approved on',
  approvedVersionLabel: 'Approved version',
  changedAfterApprovalNotice:
    'This document was changed after the customer approved it. We recommend a new approval.',
  auditCustomerApproved: 'approved by the customer',
  auditCustomerReApproved: 'approved again by the customer',
  deckblattBetreffPrefix: 'Subject:',
  deckblattDateLabel: 'Date:',
  deckblattSalutation: 'Dear Sir or Madam',
  deckblattBodyIntroTemplate:
    'Please find enclosed work report {invoiceNr} concerning the policyholder:',
  deckblattBodyIntroTemplateMr:
    'Please find enclosed work report {invoiceNr} concerning the policyholder:',
  deckblattBodyIntroTemplateMrs:
    'Please find enclosed work report {invoiceNr} concerning the policyholder:',
  deckblattClosing:
    'We trust this is of assistance. Please do not hesitate to contact us if you have any questions.',
  deckblattSignOff: 'Kind regards',
  deckblattCheckboxLabel: 'Create cover letter for the insurer',
  deckblatt: 'Cover letter',
  deckblattFilenamePrefix: 'Cover-letter',
  insuranceOfficeSelectLabel: 'Location / Branch',
  insuranceHeadOffice: 'Head Office',
  insuranceAnhaengeGesendet: 'Attachments sent',
  insuranceNoAddress: 'No address on file for the insurer',
  insuranceNoEmail: 'No e-mail address on file for the insurer',
  insuranceEmailSubjectDefault: 'Claim {SchadenNr} – {Fahrzeug}',
  insuranceEmailBodyDefault:
    'Dear Sir or Madam\n\nPlease find attached work report {RapportNr} and the insurance assignment for the above claim.\n\nKind regards\n{FirmaName}',
  insuranceEmailBodyUnassigned:
    'Dear Sir or Madam\n\nPlease find attached work report {RapportNr} for the above claim.\n\nKind regards\n{FirmaName}',
  insuranceVatModeLabel: 'VAT Treatment',
  insuranceVatModePrivate: 'Private / no input VAT deduction',
  insuranceVatModeCompanyFullDeduction: 'Company with full input VAT deduction',
  insuranceVatModePrivateHint: 'The insurer pays gross minus excess. The customer pays the excess.',
  insuranceVatModeCompanyHint:
    'The insurer pays net minus excess. The customer pays the excess plus the full VAT (which they can reclaim as input VAT).',
  insuranceKopieMissingEmail: 'No e-mail address on file for the customer.',
  insuranceKopieEmailSubject: 'Copy: Invoice {invoiceNr} — {customerName}',
  insuranceKopieEmailBody:
    'Dear {customerSalutationName}\n\nPlease find attached, for your information, a copy of the documents for your insurance claim.\n\nKind regards\n{userName}\n{userCompany}',
  insuranceKundeKopieRapport: 'Copy of Report',
  insuranceKundeKopieRechnung: 'Copy of Insurance Invoice',
  insuranceKundeRealRechnung: 'Invoice (Excess)',
  insuranceDiscountWarningTitle: 'Caution – discount on the report',
  insuranceDiscountWarningBody:
    '{rapportNr} carries a discount of {pct} % ({amount}).\n\nFor direct insurance billing the discount is removed from the report.',
  insuranceDiscountWarningConfirm: 'Remove Discount and Continue',
  insuranceDiscountWarningCancel: 'Cancel',
  resetWorkflowConfirmTitle: 'Reset direct insurance billing?',
  resetWorkflowDone: 'Direct insurance billing has been reset',
  resetWorkflowDiscount: 'The discount of {pct} % stays removed from the report.',
  resetWorkflowConfirmBody:
    'The insurance workflow for this job will be removed (including the excess). The insurance assignment and any invoices are kept. Continue?',
  resetWorkflowBlockedInvoices:
    'Please cancel the invoice(s) created first; then you can reset the workflow.',
  customerCopyEmailSubject: 'Copy of your documents — {customerName}',
  customerCopyEmailBody:
    'Dear Sir or Madam\n\nPlease find attached a copy of the documents for your order.\n\nKind regards\n{userCompany}',
  splitRechnung: 'Split Invoice',
  splitRechnungErstellen: 'Create Split Invoice',
  splitInvoicesCreated: 'Split invoices created',
  rechnungVersicherung: 'Insurance Invoice',
  rechnungKunde: 'Customer Invoice (Excess)',
  rechnungErstellen: 'Create Invoice',
  kundeZahltSelbstbehalt: 'Customer pays the excess',
  kundeZahltNichts: 'Customer pays nothing',
  kundeZahlt: 'Customer pays',
  werkstattUebernimmtTeilweise: '{company} covers part of it',
  werkstattUebernimmtVollstaendig: '{company} covers all of it',
  werkstatt: 'Workshop',
  werkstattKulanz: 'Goodwill {company}',
  versicherungsfall: 'Insurance Claim',
  abtretungFormerInsurer: 'Signed for {angaben}. {versicherung} needs a new signature.',
  abtretungEmpfehlung: 'Recommended: signed before sending',
  erneutSenden: 'Send Again',
  kontrolltotal: 'Control Total',
  keinSelbstbehalt: 'No excess — insurance invoice only',
  prozent: 'Percent',
  festbetrag: 'Fixed Amount',
  invoiceNachStep3Hint: 'The invoice is only available once it has been created (step 3).',
  kopieRechnungNachStep4Hint:
    'A copy of the insurance invoice is only available once it has been created (step 3).',
  versicherungsrechnung: 'Insurance Invoice',
  hagelschadenLabel: 'Hail Damage',
  dokumenteVersenden: 'Send Documents',
  sektionVersicherung: 'To the Insurer',
  sektionKunde: 'To the Customer',
  anVersicherungSenden: 'Send to Insurer',
  anKundeSenden: 'Send to Customer',
  autoCompleteHint: 'The job is set to «Done» automatically when the invoice is created',
  insuranceRentalPayerLabel: 'Who pays for the rental car?',
  insuranceRentalPayerInsurance: 'Insurer',
  insuranceRentalPayerCustomer: 'Customer',
  insuranceRentalPayerNone: "Don't bill it here",
  insuranceRentalContractLine:
    'Rental agreement {nummer} — {fahrzeug}, {tage} days ({periode}) · {betrag}',
  insuranceRentalContractLineOne:
    'Rental agreement {nummer} — {fahrzeug}, {tage} day ({periode}) · {betrag}',
  insuranceRentalPickerLabel: 'Rental Agreement',
  insuranceRentalOpenEndedHint: 'Record the return first — then it is known what the car costs.',
  insuranceRentalAlreadyBilledHint: 'Already billed',
  insuranceRentalCurrencyMismatchHint: 'Different currency — please bill separately',
  insuranceRentalVatRateMismatchHint: 'Different VAT rate — please bill separately',
  insuranceRentalVatExemptHint: 'VAT-exempt job — please bill the rental agreement separately',
  insuranceRentalPendingSplitHint:
    'Blocked by open split drafts — choose «Discard Split Drafts» below.',
  insuranceRentalDraftPendingHint:
    'A draft invoice refers to this rental agreement — see the Invoices tab.',
  insuranceRentalMoreContractsHint: 'Please bill further rental agreements separately.',
  insuranceRentalSeedCashHint:
    'According to the rental agreement already paid in cash or otherwise — default: not billed here.',
  insuranceRentalCashOverrideHint:
    'According to the rental agreement already paid in cash or otherwise — please check that it is not billed twice.',
  insuranceRentalPreviewDavon: 'of which courtesy car ({nummer})',
  insuranceRentalKontrolltotalSuffix: '(incl. courtesy car)',
  insuranceRentalBilledSummary:
    'Courtesy car (rental agreement {nummer}) billed: {zahler}, {betrag}',
  insuranceRentalNotBilledSummary: 'Courtesy car: not billed here',
  insuranceRentalNotBilledYetHint: 'Rental agreement not billed yet — please bill it separately.',
  insuranceRentalForeignInvoiceWarning:
    'The rental agreement was billed separately — check the amounts.',
  insuranceRentalSnapshotMismatchWarning:
    'The rental agreement was changed after billing — check the amounts.',
  insuranceRentalParkSurchargeConfirm:
    'The report already contains a courtesy car surcharge ({zuschlag}). Bill rental agreement {nummer} ({betrag}) as well?',
  insuranceRentalStalePickConfirm:
    'The selected rental agreement {nummer} is no longer the latest choice. Continue with this agreement anyway?',
  insuranceRentalDiscardDrafts: 'Discard Split Drafts',
  insuranceRentalDiscardDraftsConfirm:
    'Discard both split drafts for good? No invoice numbers have been assigned yet.',
  insuranceRentalProbeError:
    'The rental agreements could not be checked — please reopen the dialog.',
  insuranceRentalBilledSummarySplit:
    'Courtesy car (rental agreement {nummer}) {gesamt} billed: insurer {netto} (net), customer {mwst} ({steuer})',
  insuranceRentalReasonBilledByReceipt:
    'Already billed by receipt — cancel the receipt first if you need the split invoice.',
  rentalInvoiceInsuranceAgreed:
    'It was agreed that the insurer pays for the courtesy car. This invoice goes to the renter.',
  rentalInvoiceParkSurchargeWarning:
    'Note: the related parking damage job already contains a courtesy car surcharge. Please check that it is not billed twice.',
  auditSplitDraftsDiscarded: 'Split drafts discarded',
  color: 'Colour',
  insurance: 'Insurance',
  schadenNr: 'Claim No.',
  drucken: 'Print',
  fahrzeug: 'Vehicle',
  insuranceBilledAs: 'Invoice {nummer} says: {angaben}',
  insuranceLockedHint:
    'Excess and tax treatment stay as they were billed. To change them, cancel the invoices first.',
  insuranceDiscountStays:
    'The discount on {rapportNr} can’t be removed here because this version doesn’t know the tariff. Please update Zelvano.',
  receiptInsuranceHint:
    'Direct insurance: {versicherung} is to pay {betrag} of this. With this receipt the customer pays everything.',
  insuranceNotNamed: 'The job names no insurance company.',
  insuranceHalfMissing:
    '{betrag} are not billed: one of the two invoices is missing or cancelled. Remove the other one too to bill anew.',
  invoiceInsuranceHint:
    'Direct insurance: {versicherung} is to pay {betrag} of this. With this invoice the customer pays everything.',
  insuranceDeductibleLimit:
    'The excess must be below {limit}, otherwise nothing is left for the insurer to pay.',
  selbstbehalt: 'Excess',
  dokumente: 'Documents',
  preparing: 'Preparing...',
  gesendet: 'Sent',
  erstellt: 'Created',
  abtretung: 'Insurance Assignment',
  erstellen: 'Create',
  anzeigen: 'View',
  netto: 'Net',
  rapport: 'Report',
  loading: 'Loading...',
  errorGeneric: 'An error has occurred.',
  errorPrintJob: 'Error while printing',
  nurRechnung: 'Invoice Only',
}
