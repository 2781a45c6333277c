/*
 * Contains the English wording for the life of an invoice: creating it by hand or from jobs,
 * issuing it under a number, recording payments, crediting, writing off, cancelling and replacing
 * it. It mixes screen labels, questions, warnings, audit words and default texts for the PDF, so
 * tone and length depend on where an entry appears. The strings state business rules, for instance
 * that a draft cannot be credited or that jobs with different tax rates need separate invoices,
 * but they do not enforce them. When such a rule changes, its sentence has to be changed too. The
 * German import is type-only and prescribes the keys.
 */
import type { invoicing as german } from '../de/invoicing'

/**
 * Some entries are pieces of a longer sentence. The quittungRentalSkipReason texts start in lower
 * case and lack a full stop because quittungRentalAutoBillSkippedLine ends in "{grund}.", giving
 * "Rental agreement 12 is not billed automatically: different currency."
 * rentalAutoBilledToastSuffix and rentalAutoBillExtraHint begin with a space so they can follow
 * other text; trimming it would join two words. In the gapFill group, {number} changes meaning:
 * with 41 free and 45 next, gapFillUseFreed takes 41, gapFillUseNext takes 45, and its hint names
 * 41 as {freed}. pdfDefaultClosingText already says "days", so {Zahlungsfrist} takes a bare
 * number.
 */
export const invoicing: typeof german = {
  cannotCreditDraft: 'A draft cannot be credited — issue the invoice first.',
  cannotCreditCancelled: "Cancelled invoices can't be credited.",
  paymentCarriedOver: 'The payment of {amount} now counts for the new invoice.',
  paymentOfCancelled:
    'Invoice {nummer} has been cancelled in the meantime. Please enter the payment for the new invoice.',
  paymentNotCarriedOver:
    '{amount} were received for {nummer}. The new invoice is in another currency and does not count this payment.',
  paymentReturned: 'Paid back',
  paymentReturnedTooMuch:
    'At most {amount} can have been paid back on that day: no more had come in.',
  paymentReturnedSince:
    'Some of this payment on {nummer} has since been paid back or gone to another invoice. Please remove the entry with the minus there first.',
  paymentReturnedByCredit: 'Credit note {nummer} is set to “Paid”. Please cancel it first.',
  paymentDayAhead: 'The payment date is more than a week ahead.',
  payInvoicesNotOpen: 'Not all selected invoices are open.',
  payInvoicesQuestion: 'Record {count} invoices totalling {amount} as paid today?',
  waitingPayment: '{amount} to be paid back or billed anew',
  waitingPayments: 'Credit',
  waitingPaymentsTooltip: 'Received for cancelled invoices: to be paid back or billed anew',
  paymentOfOtherPayer:
    '{amount} were received for {nummer}. The new invoice goes to another payer and does not count this payment.',
  draftBadge: 'Draft',
  invoiceNoJobsSelected: 'Please select at least one job.',
  invoicePrefix: 'Invoice Prefix',
  invoiceAlreadyInvoicedJobs: 'Some of the selected jobs have already been billed.',
  invoiceAnother: 'Another invoice',
  invoiceSameCustomerRequired: 'A combined invoice is only possible for jobs of the same customer.',
  invoiceMixedVatBlocked:
    'These jobs have different tax rates ({saetze}) and cannot be combined on one invoice. Please bill them separately.',
  invoiceMixedCurrencyBlocked:
    'These jobs are billed in different currencies ({waehrungen}) and cannot be combined on one invoice. Please bill them separately.',
  invoiceNumberAdvancedToast: 'Invoice number {number} assigned.',
  invoiceRecalcWarning: 'Caution: linked invoice',
  invoiceRecalcWarningSuffix: 'has already been sent.',
  invoiceRecalcBlockedCredited:
    'Linked invoice {number} was NOT updated automatically: it has been credited. Please cancel it and create a new one.',
  invoiceRecalcBlockedSplitSub:
    'Linked invoice {number} was NOT updated automatically: insurance split invoices and sub invoices cannot be recalculated. Please cancel the invoice and create it again.',
  vatStatusTitle: 'With or without VAT?',
  vatStatusNowMessage:
    '{nummer} for {betrag} has no VAT. Today you charge VAT. What should apply now?',
  vatStatusPastMessage:
    '{nummer} for {betrag} includes VAT. Today you no longer charge any. What should apply now?',
  vatStatusWithout: 'Without VAT',
  vatStatusWith: 'With VAT',
  invoiceDraftExistsTitle: 'Invoice already exists',
  invoiceDraftExistsMessage:
    'There is already an invoice for this job ({number}). Create another one anyway?',
  invoiceRecalcBlockedRentalVatFlip:
    'Linked invoice {number} was NOT updated automatically: the VAT status has changed and the invoice contains a rental agreement item with fixed VAT. Please cancel the invoice and create it again.',
  issueSuccessToast: 'Invoice {number} issued.',
  issueFailedToast: 'Issuing failed — please try again.',
  issueOfflineWarn:
    'Invoice number assigned while offline — if you use several devices, it is best to issue invoices while connected.',
  issueNoVaultWarn:
    'Invoice number assigned — but no work folder is set up. Choose a folder under Settings → Storage and click «Issue» again to complete it.',
  issueVerifyFailedToast: 'Issuing incomplete — the number check failed. Please try again.',
  issueStaleVaultWarn:
    'Note: synchronisation has been inactive for a while — invoice numbers are safest with an active connection.',
  issueBlockedQuittung: 'There is already a receipt for this job — the invoice cannot be issued.',
  issueAlreadyInvoicedTitle: 'Job already billed',
  issueAlreadyInvoicedMessage:
    'Job {report} has already been billed with invoice {number}. Issue anyway?',
  jobTransferBlockInsuranceOnJob:
    'Direct insurance billing is not available for jobs that were handed over or shared.',
  pdfDefaultCompanyIntroText:
    'Dear Sir or Madam\nThank you for your order. Please find below our invoice for the work carried out.',
  pdfManualInvoiceIntroText: 'Dear Sir or Madam\nThank you for your order.',
  pdfDefaultClosingText:
    'Please pay this invoice within {Zahlungsfrist} days. If you have any questions, please do not hesitate to contact us.\n\nKind regards',
  pdfSubDeviationNotice: 'Note: completion report sent to the principal on {datum}.',
  pdfSubDeviationNoticeModified:
    'Note: deviation report with changes sent to the principal on {datum}.',
  renumberSentBlocked:
    'Documents that have already been sent are not renumbered — please cancel and replace them (corrected invoice).',
  subBatchMixedAuftraggeber:
    'Combined invoice not possible: the selected sub jobs come from different principals.',
  subBatchMixedCurrency:
    'Combined invoice not possible: the selected sub jobs have different currencies.',
  subBatchMixedSelection:
    'Combined invoice not possible: sub jobs and your own reports cannot be mixed.',
  wirdGespeichert: 'Saving...',
  zugferdRowExportInactive:
    'No ZUGFeRD XML is available for this type of invoice. Sub invoices and partial insurance invoices involve different parties and cannot produce a valid EN 16931 invoice.',
  zugferdValidationTitle: 'ZUGFeRD Export — Missing Details',
  gapFillTitle: 'Free Invoice Number Available',
  gapFillBody:
    'An unsent invoice was deleted on {date}, which freed up number {freed}. You can close the gap in the number sequence or carry on with the next number.',
  gapFillBodyStructural:
    'Number {freed} is missing from your sequence of invoice numbers (gap). You can use it for this invoice. Caution: if a customer was given this number in the past, you may end up with two invoices under the same number.',
  gapFillUseFreed: 'Close the gap — use {number}',
  gapFillUseFreedHint: 'Recommended: your invoice numbers stay free of gaps.',
  gapFillUseNext: 'Use the next number — {number}',
  gapFillUseNextHint: 'Number {freed} stays free for now and will be offered again later.',
  gapFillNeverAgain: "Don't offer this number again",
  gapFillFallbackToast:
    'Free number {freed} was no longer available — the invoice was issued as {number}.',
  insuranceRentalIneligibleAbort:
    'The rental agreement can no longer be billed. Please check the selection in the insurance dialog.',
  insuranceRentalIssueBlocked:
    'Rental agreement {nummer} has already been billed. Please cancel the existing invoice first.',
  insuranceRentalAlreadyLinkedElsewhere:
    'Rental agreement {nummer} is already linked to invoice {andere} — invoice {eigene} was issued without the link. Please check.',
  quittungRentalAutoBillSkippedLine:
    'Rental agreement {nummer} is not billed automatically: {grund}.',
  quittungRentalSkipReasonVatExempt: 'the job is exempt from VAT',
  quittungRentalSkipReasonCurrency: 'different currency',
  quittungRentalSkipReasonVatRate: 'different VAT rate',
  quittungRentalSkipReasonAlreadyInvoiced: 'already billed',
  quittungRentalSkipReasonBilledByReceipt: 'already settled by receipt',
  quittungRentalSkipReasonDraftPending: 'there is a draft invoice',
  rentalAutoBilledToastSuffix:
    " · Courtesy car (rental agreement {nummer}, {betrag}) billed as well. If you don't want this: cancel the invoice (without replacement), change the payment method and create it again.",
  rentalAutoBillExtraHint: ' Please bill {count} more rental agreement(s) separately.',
  rentalAutoBillOpenEndedWarning:
    'Rental agreement {nummer} is still open (no end date) and was NOT billed with this invoice. Please close the agreement and bill it separately.',
  rentalAutoBillBatchHint:
    'Combined invoices do not bill rental agreements automatically — please bill {count} rental agreement(s) separately.',
  rentalAutoBillParkSurchargeSkipped:
    'Rental agreement {nummer} was NOT billed with this invoice: the report already contains a courtesy car surcharge (it would be billed twice). Please bill it separately.',
  rentalAutoBillDroppedIneligible:
    'Rental agreement {nummer} was NOT billed with this invoice: {grund}. Please bill it separately.',
  rentalAutoAddedIssueBlocked:
    'Rental agreement {nummer} has since been billed elsewhere. Delete this draft and create the invoice again — the courtesy car will then be left out.',
  abbrechen: 'Cancel',
  cancellationReasonPlaceholder: 'e.g. wrong items, wrong customer, entered twice...',
  confirmCancellation: 'Confirm Cancellation',
  dokumentStornieren: 'Cancel Document',
  ersatzrechnungErstellen: 'Create replacement invoice',
  gutschriftStornieren: 'Cancel Credit Note',
  gutschriftFuer: 'Create a credit note for invoice {nummer}?',
  gutschriftBetragUngueltig: 'Please enter a valid amount.',
  gutschriftBetragMax: 'Maximum amount: {max}',
  gutschriftBetragMax2: 'max.',
  creditReasonPlaceholder: 'e.g. correction, complaint, service not provided...',
  gutschriftGrund: 'Reason for Credit',
  gutschriftGrundPflicht: 'Please state a reason.',
  creditReasonTold: 'The customer gets to read this text.',
  quittungStornieren: 'Cancel Receipt',
  rechnungStornieren: 'Cancel Invoice',
  rentalStornieren: 'Cancel Rental Agreement',
  replacementInvoiceHint: 'A new invoice with the same items is created for you to edit.',
  stornoBestaetigung: 'Do you really want to cancel invoice {nummer}? This cannot be undone.',
  stornoBestaetigungGutschrift:
    'Do you really want to cancel credit note {nummer}? This cannot be undone.',
  stornoMitGutschrift:
    'The credit note for {betrag} is cancelled too. The new invoice asks for the full amount again.',
  stornoBestaetigungDokument:
    'Do you really want to cancel document {nummer}? The document is kept and can be restored from the ⋮ menu.',
  stornoBestaetigungQuittung:
    'Do you really want to cancel receipt {nummer}? The report goes back to «Done».',
  stornoBestaetigungRental:
    'Do you really want to cancel rental agreement {nummer}? The agreement is kept for your records.',
  stornogrundPflicht: 'Please state a reason for the cancellation.',
  teilgutschrift: 'Partial Credit',
  teilgutschriftZeile: 'Partial credit',
  teilstornoZeile: 'Partial cancellation',
  billingEmail: 'Billing E-mail',
  calendarTooltip: 'Calendar',
  customerAbnNumber: 'Customer ABN',
  datePlaceholder: 'DD.MM.YYYY',
  emailPlatzhalterHint: 'Available placeholders',
  manualInvoiceTitle: 'Create Manual Invoice',
  manualInvoiceNumberPreview: 'No. {nummer}',
  manualInvoiceCustomerFromBook: 'From Address Book',
  manualInvoiceLineItems: 'Items',
  manualInvoiceAddRow: 'Add Row',
  manualInvoiceRemoveRow: 'Remove row',
  manualInvoiceColDatum: 'Date',
  manualInvoiceColBeschreibung: 'Description',
  manualInvoiceColMenge: 'Quantity',
  manualInvoiceColPreis: 'Unit Price',
  manualInvoiceColTotal: 'Total',
  manualInvoicePlaceholderDescription: 'e.g. tools, services…',
  manualInvoiceCurrency: 'Currency',
  manualInvoiceIntroText: 'Intro Text',
  manualInvoiceClosingText: 'Closing Text',
  manualInvoicePlaceholderInsert: 'Insert Placeholder',
  manualInvoiceDamageTypeLabel: 'Type',
  manualInvoiceDamageTypeHint:
    'Marks the invoice as hail or parking damage (badge + type filter). Only appears on the PDF if «Show damage type» is switched on under Documents.',
  manualInvoiceSubmit: 'Create Invoice',
  manualInvoiceReverseChargeHint:
    'Reverse charge: no VAT is charged (EU B2B with a valid VAT ID No.).',
  manualInvoiceReverseChargeTip:
    'Tip: for reverse charge (no VAT), enter the VAT ID No. of the EU business customer.',
  manualInvoiceCustomerName: 'First and Last Name',
  manualInvoiceOutOfScopeHint:
    'Service outside the scope of VAT (section 3a(2) UStG): no VAT is charged (export to business customers outside the EU).',
  manualInvoiceEditTitle: 'Edit Manual Invoice',
  manualInvoiceUpdate: 'Save Changes',
  manualInvoiceErrorNoCustomer: 'Customer required (company or name).',
  manualInvoiceErrorNoLines:
    'At least one row with a description and a positive amount is required.',
  manualInvoiceErrorNegative:
    'The total is below zero. What the customer gets back belongs in a credit note.',
  replaceOtherVersionTitle: 'Replace the other version?',
  replaceOtherVersionAction: 'Save my version',
  replaceOtherInvoiceQuestion:
    'Another device or window has changed this invoice in the meantime. Do you want to keep your version? The other one stays in the history.',
  manualInvoiceErrorCreate: 'Error while creating the manual invoice',
  manualInvoiceAuditLabel: 'Manual invoice',
  manualInvoiceOutOfScopeHintGeneric:
    'Service outside the scope of VAT: no VAT is charged (export to business customers outside the EU).',
  manualInvoiceOnlyManualEditable: 'Only manual invoices can be edited this way.',
  manualInvoiceEditLocked: 'The invoice has already been sent — editing is not possible.',
  mwstExkl: 'excl.',
  noResults: 'No customers found',
  phRechnungNr: 'Invoice number',
  phKunde: 'Customer name',
  phDatum: 'Current date',
  phBetrag: 'Amount',
  phFirmaName: 'Company name',
  phZahlungsfrist: 'Payment terms (days)',
  rechnungsdatum: 'Invoice Date',
  invoiceDamageTypeHagel: 'Hail Damage',
  invoiceDamageTypePark: 'Parking Damage',
  invoiceCategoryLabel: 'Category',
  invoiceCategoryPlaceholder: 'e.g. courtesy car, detailing …',
  invoiceCategoryRenameConfirm:
    'Rename category «{old}» to «{new}»? {count} invoice(s) will be updated.',
  invoiceCategoryRenameMergeConfirm:
    '«{new}» already exists — the categories will be merged. {count} invoice(s) will be updated.',
  invoiceCategoryChangeTitle: 'Change Category',
  invoiceCategoryChangeHint:
    'Only the badge in the invoice list — appears neither on the PDF nor in the analytics.',
  invoiceCategoryChangeClear: 'Remove Category',
  invoiceTypeMix: 'Mix',
  invoiceTypeManual: 'Manual',
  invoiceCategoryGroupLabel: 'Categories',
  manualChfNoteLabel: 'Note (optional)',
  manualChfNotePlaceholder: 'e.g. bank statement 12.03.2026, rate 0.94',
  manualChfClear: 'Remove Entry',
  paymentReceivedTitle: 'Record Payment',
  paymentReceivedIntro:
    "Enter the amount you actually received. For insurance invoices: the amount on the insurer's settlement.",
  paymentAmountLabel: 'Amount Received',
  paymentDateLabel: 'Payment Date',
  paymentNoteLabel: 'Note (optional)',
  paymentNotePlaceholder: 'e.g. reduced by insurer: paintwork not accepted',
  paymentNoDifference: 'No difference — full amount received',
  paymentClear: 'Remove Entry',
  writeOffTitle: 'Write Off Balance',
  writeOffIntro:
    'Close the outstanding balance — e.g. a reduction by the insurer that you accept, or an amount you cannot recover. The invoice amount stays unchanged.',
  writeOffAmountLabel: 'Amount to Write Off',
  writeOffAmountExceedsHint: 'The amount must not exceed the outstanding balance.',
  writeOffReasonLabel: 'Reason',
  writeOffReasonAssessment: 'Accepted reduction (assessment)',
  writeOffReasonRateCap: 'Hourly rate capped',
  writeOffReasonBetterment: 'Betterment (new for old)',
  writeOffReasonGoodwill: 'Goodwill',
  writeOffReasonUncollectible: 'Uncollectible (bad debt)',
  writeOffTreatmentLabel: 'Accounting Treatment',
  writeOffTreatmentCredit: 'Credit note',
  writeOffTreatmentExpense: 'Write-off / bad debt',
  writeOffVatNoteCredit: 'Reduces the invoice incl. {tax}.',
  writeOffVatNoteExpense: 'Booked as an expense; {tax} is not reclaimed.',
  writeOffReversed: 'Write-off undone',
  auditInvoiceCategoryChanged: 'Category changed',
  auditInvoiceDamageTypeChanged: 'Type changed',
  auditPaymentRecorded: 'Payment received',
  auditPaymentCleared: 'Payment removed',
  auditCreated: 'created',
  auditEdited: 'edited',
  auditContextInvoiced: 'billed',
  auditReplacementCreated: 'Replacement invoice created',
  auditReplacesFor: 'for',
  auditReplacesStorniert: 'cancelled',
  auditManualLocalAmountRemoved: '{currency} entry removed',
  auditManualLocalAmount: 'Manual {currency} entry',
  auditJobs: 'jobs',
  auditCredited: 'credited',
  auditCreditNote: 'Credit note',
  auditSplitInvoice: 'Split invoice',
  auditInsuranceInvoice: 'Insurance invoice',
  auditInsurance: 'Insurance',
  auditCustomer: 'Customer',
  auditSubInvoice: 'Sub invoice',
  auditInvoiceNotFound: 'Invoice not found.',
  auditSplitInvoiceError: 'Error while creating the split invoice',
  auditSubInvoiceError: 'Error while creating the sub invoice',
  auditSubAgreedPercentSet: 'Agreed share recorded',
  auditShortfallWrittenOff: 'Balance written off',
  auditIssued: 'issued',
  auditMietvertragAutoBilled: 'Rental agreement billed automatically',
  auditMietvertragAutoBillSkipped: 'Rental agreement not billed automatically',
  duplicateRenumberedAudit: 'Duplicate renumbered',
  saving: '...',
  keineKundenGefunden: 'No customers found',
  invoiceChangedSince: 'The invoice has been changed in the meantime. Please look at it again.',
  invoiceMissingData: 'The invoice still lacks:',
  invoiceJobCancelled: '{nummer} is cancelled. Please restore it before billing it.',
  remindCustomer: 'Remind',
  creditedInvoiceKeepsJob:
    'The invoice has been credited. The job can be billed again once the invoice is cancelled.',
  invoiceDeleteCredited:
    'Credit note {number} belongs to this invoice. Please cancel the credit note first.',
  auditJob: 'job',
  invoiceTableDeducted: 'Deductions',
  invoiceTableDeductedTooltip: 'Credit notes and write-offs',
  linkedInvoiceStays:
    'Invoice {nummer} has been credited or split and stays as it is, even if the amount of the job changes.',
  invoiceChangedAfterSend:
    'Invoice {number} has been adjusted. The customer still has the earlier one.',
  principalBillStays:
    'Invoice {nummer} to the principal stays as it is until you replace it under “Sub Job”.',
}
