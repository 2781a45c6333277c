import type { jobFiles as german } from '../de/jobFiles'

export const jobFiles: typeof german = {
  subImportShareOlderVersionWarning:
    'The sub uses an older program version ({sender}) that does not know the consumables share. Their statement will probably contain the full consumables; compare the amount before you pay.',
  subSenderUnprovenTitle: 'Sender not verified',
  subSenderUnproven:
    'A key is stored here for {company}, but this file is not encrypted with it. It may come from somebody else. Ask the sender before you take it over.',
  subOlderFileWarning:
    'This file is older than the state that this report already has — the import takes it back to the earlier state.',
  subReportReplacesWarning:
    "You have changed this report since the last exchange — the import replaces work and photos with the subcontractor's version. Your prices and your vehicle details stay.",
  subSelfImportWarning:
    'This file comes from your own installation. A job cannot be sent to yourself.',
  subImportNewerVersionWarning:
    'This file was created with a newer program version ({sender}; here: {own}). The import works, but some new details may not be shown.',
  subFertigmeldungImportConfirm: 'Accept Completion Report',
  subOriginalReport: 'Original job',
  subReportPriceHere: 'After that, the job costs {after} here instead of {before}.',
  subReportForOlderOrder: 'The report answers an earlier order, not the last one that you sent.',
  subReportOfPaidOrder:
    'The report belongs to the earlier order, which is paid. The new order stays open.',
  subReportKeepsEntries: 'These details stay as they are here:',
  subReportOtherEntry: '{own} (in the report {reported})',
  subAuftraggeberCustomerInformedLine: 'Customer informed',
  subDuplicateWarning: 'This job has already been imported',
  subDelegationCardTitle: 'Delegation — record damage on site',
  subDelegationImportHint:
    'The import adds the principal and the customer. Then create a new report for this principal — the customer is ready in the address book.',
  subDelegationImportConfirm: 'Accept Delegation',
  subJobImportTitle: 'Import Sub Job',
  subJobImportConfirm: 'Import',
  subJobDetails: 'Job Details',
  subCompletionImportTitle: 'Import Completion',
  subCompletionFrom: 'Deviation report from',
  subCompletionImportConfirm: 'Accept Deviation',
  subRapportUnchangedHeadline: 'Job completed — no adjustments',
  subRapportUnchangedSubtext: 'The report is identical to the one you sent.',
  subRapportModifiedHeadline: 'Job completed — with adjustments',
  subRapportModifiedSubtext: 'The sub has changed the report. Please check.',
  subUpdateImportTitle: 'Update to an Existing Job',
  subUpdateImportBody: 'Already imported as {number} — the import brings this report up to date.',
  subUpdateImportInvoiceHint: 'Completion report with invoice — the job will be marked as «Done».',
  subUpdateInvoiceAffectedHint:
    'Invoice affected{number} — check it after the import (cancellation/credit note by hand).',
  subKeyDecryptLabel: 'This file is encrypted',
  subKeyWrong: 'Wrong key. Please try again.',
  subKeyDecryptBtn: 'Decrypt',
  subKeyPlaceholder: 'PDR-… (received from the principal)',
  subForwardImportTitle: 'Forwarded Job',
  subForwardFrom: 'Forwarded by',
  subForwardAuftraggeberCard: 'Principal',
  subForwardAuftraggeberHint:
    'The report is added as a sub job for this principal — you bill the principal, not the workshop that forwarded it.',
  subForwardConflictOwn:
    'Report {number} is your own — you forwarded it yourself. Use «Undo Forwarding» on the archived report.',
  subForwardNumberConflict:
    'Report number {number} already exists in this business — the job cannot be imported here.',
  subForwardStandingTermsTitle: 'Payment — existing terms',
  subForwardStandingTermsBody: 'Your existing terms with {auftraggeber} are used.',
  subForwardReferenceTitle: 'Terms of {sub} (for information only)',
  subForwardImportConfirm: 'Take Over Job',
  subForwardTermsTitle: 'Your Payment from the Principal',
  subForwardTermsBody:
    'No terms for {auftraggeber} are saved on this device. Enter the agreed share before you take over the job.',
  subForwardTermsPercentLabel: 'Share (% of Net Amount)',
  subForwardTermsDaysLabel: 'Payment Terms (Days)',
  subForwardTermsPercentInvalid: 'Please enter a share between 1 and 100 %.',
  subForwardTermsPreview: '{percent} % of the net amount · payment terms {days} days',
  subForwardTermsPreviewOne: '{percent} % of the net amount · payment terms {days} day',
  subCorrectionImportTitle: 'Correction from the Principal',
  subCorrectionImportConfirm: 'Apply Correction',
  subCorrectionImportInvoiceConfirm: 'Import & Update Invoice',
  subCorrectionFrom: 'Correction from',
  subCorrectionTargetTitle: 'Updates report {number}',
  subCorrectionTargetBody:
    'The principal has adjusted the report — the import applies the changes to your report.',
  subCorrectionLocalEditsWarning:
    "You have edited this report here since it was last sent — the import replaces your changes with the principal's version.",
  subCorrectionNoTargetHint:
    'No matching report was found in this business for this correction ({number}).',
  subCorrectionInvoiceTitle: 'Invoice to the Principal',
  subCorrectionInvoiceAutoBody:
    'Invoice {number}: {old} → {new} (cancellation + replacement invoice)',
  subCorrectionInvoiceMultiJob:
    'The replacement invoice recalculates all reports of this invoice: {numbers}',
  subCorrectionInvoiceManualBody: 'The invoice is not adjusted automatically.',
  subCorrectionInvoiceDelta:
    'Previously {old} — the correction gives {new}. Then cancel or credit the invoice by hand.',
  subCorrectionInvoiceReasonCancelled: 'The invoice has already been cancelled.',
  subCorrectionInvoiceReasonPaid:
    'A payment has already been recorded for the invoice — it is not cancelled automatically.',
  subCorrectionInvoiceReasonJobMissing: 'One of the reports on this invoice was not found.',
  subCorrectionInvoiceReasonZeroLine:
    'One invoice row would come to 0.00 — please clarify the payment first.',
  subCorrectionInvoiceReasonBatchGate:
    'The invoice cannot be created again automatically (e.g. different currencies).',
  subTermsUpdateCardTitle: 'Updated Terms',
  subTermsUpdateCardBody:
    '{company} has changed the payment for future jobs. The import only applies these terms — no new job is created, and existing reports stay unchanged.',
  subTermsUpdateImportConfirm: 'Apply Terms',
  mehrereBetriebeCorrectionNoMatchHint:
    'There is no matching report in this business for this correction. It may belong to your other business.',
  mehrereBetriebeCorrectionArchivedHint:
    'The matching report is archived in this business — unarchive it and import again. Or the file belongs to your other business.',
  mehrereBetriebeForwardConflictHint:
    'The report number already exists in this business. The forwarded job may belong in your other business.',
  mehrereBetriebeCurrentBadge: 'Current Business',
  mehrereBetriebeCompletionNoMatchHint:
    'There is no matching job in this business for this completion report. It may belong to your other business.',
  mehrereBetriebeDefaultLabel: 'Default business',
  mehrereBetriebeOpenFileTitle: 'Open in Which Business?',
  mehrereBetriebeOpenFileHint:
    'Several businesses are set up on this computer. Choose the business that this file is meant for.',
  mehrereBetriebeOpenFileAction: 'Open in «{label}»',
  mehrereBetriebeOpenFileWrongKeyHint:
    'None of the saved keys fits. If this file is meant for your other business, open it there — the right key may be saved there. Otherwise enter the key you received below.',
  mehrereBetriebeOpenFileError:
    'The other business could not be started. Please open it yourself and import the file there.',
  subBaseNetAfterDiscount: 'net amount after discount (before tax)',
  tage: 'days',
  parkSurchargesTotal: 'Total Surcharges',
  perHourShort: 'h',
  withInvoice: 'with invoice',
  analyzing: 'Analysing file...',
  importieren: 'Import',
  fotos: 'Photos',
  jobTransferExportTitle: 'Hand Over Job',
  jobTransferRecipientLabel: 'Recipient (for your own reference)',
  jobTransferRecipientPlaceholder: 'e.g. Sample Body Shop Ltd',
  jobTransferEncrypt: 'Encrypt File',
  jobTransferSignatureNote:
    'Customer signatures, the acceptance form, invoices and your internal notes are NOT handed over.',
  jobTransferEmailSubject: 'Job handover',
  jobTransferEmailBody:
    'Please find attached job {nr}. Please import the attached .zvx file into Zelvano — the job appears there as your own job, with your number and your letterhead.',
  jobTransferDoneFull: 'Job {nr} handed over — the row is now locked.',
  jobTransferDoneShared: 'Job {nr} shared — your copy stays active.',
  jobTransferImportTitle: 'Take Over Job',
  jobTransferFrom: 'From',
  jobTransferOriginalNumber: "Sender's Number",
  jobTransferSenderTotal: "Sender's Grand Total",
  jobTransferPhotoCountMismatch: 'The file contains {have} photos; {want} were announced.',
  jobTransferSharedNote:
    'Shared job: each workshop bills its own share. Create a manual invoice for yours — «Create Invoice» would bill the full amount.',
  jobTransferKeyPlaceholder: 'PDR-… (received from the other workshop)',
  jobFileDamaged:
    'The file “{filename}” is damaged or incomplete. Please ask for it to be sent again.',
  jobFileUnreadable: "The file “{filename}” can't be read. It may have been moved or deleted.",
  jobTransferInvalidFile: 'Invalid file',
  jobTransferIsSubFileTitle: 'This Is a Sub Job',
  jobTransferIsSubFileBody:
    'This file is a sub job, not a job handover. Open it via the sub inbox.',
  jobTransferImported: 'Job taken over as {nr}.',
  jobTransferIsTransferFile: 'This is a job handover',
  jobTransferIsTransferFileHint:
    'This file is not a sub job but a job that was handed over. It is imported as your own job with your number and your letterhead.',
  jobTransferOpenImport: 'Open Handover',
  jobTransferModeTitle: 'Type of Handover',
  jobTransferModeFull: 'Hand Over Completely',
  jobTransferModeFullHint:
    'The other workshop takes over and bills 100 %. Your job is set to «Handed Over» and locked.',
  jobTransferModeShared: 'Share with Partner',
  jobTransferModeSharedHint:
    'Both workshops work on the vehicle and each bills its own share. Your job stays active. Create a manual invoice for your share.',
  jobTransferMessageLabel: 'Message to the Recipient (optional)',
  jobTransferMessagePlaceholder:
    "e.g. photos of the roof are still missing, I'll send them tomorrow.",
  jobTransferMessageHint:
    'Shown to the recipient during the import. It travels inside the file — so if you export without encryption, it is unencrypted too.',
  jobTransferEncryptOn: 'on',
  jobTransferEncryptOff: 'off',
  jobTransferEncryptHint:
    'Send the key to the recipient SEPARATELY — never in the same e-mail as the file.',
  jobTransferKeyByEmail: 'Send Key by E-mail',
  jobTransferKeyRegenerate: 'Generate New',
  jobTransferKeyRegenerateHint:
    'The previous key opens the file that the partner workshop already has.',
  jobTransferKeyReused: 'Previous key — it also opens the file you have already handed over.',
  jobTransferBlockNotFound: 'Job not found.',
  jobTransferBlockDocType: 'Only estimates and work reports can be handed over.',
  jobTransferBlockSubRelated:
    'Sub jobs cannot be handed over — forward them to another sub instead.',
  jobTransferBlockInvoiced: 'There is already an invoice for this job.',
  jobTransferBlockReceipted: 'This job has already been settled by receipt.',
  jobTransferBlockStatus: 'The job cannot be handed over in this status.',
  jobTransferBlockInsurance:
    'Direct insurance billing is under way for this job. Handing over and sharing are not possible meanwhile — finish the process or cancel it.',
  jobTransferBlockRegionTitle: 'Different Region',
  jobTransferBlockRegionBody:
    'This file comes from region {from}; this device works in {to}. Amounts would be rounded differently — that is why the import is blocked.',
  jobTransferBlockCurrencyTitle: 'Different Billing Currency',
  jobTransferBlockCurrencyBody:
    'For hail damage on this pricing table the sender bills in a different currency than this device. The first time you save, the job would change its currency and rounding — that is why the import is blocked. Please align the setting «Billing Currency for Swiss Tables».',
  jobTransferBlockSelfTitle: 'This Is Your Own Handover File',
  jobTransferBlockSelfBody:
    'You created this file yourself. To take the job back, use «Undo Handover» in the ⋮ menu of the row — an import would create a second copy under a new number.',
  jobTransferBlockDuplicateTitle: 'Already Imported',
  jobTransferBlockDuplicateBody: 'This handover has already been imported as {nr}.',
  jobTransferBlockVersionTitle: 'Newer Program Version Needed',
  jobTransferBlockVersionBody:
    'This file was created with a newer version of Zelvano. Please update the program.',
  jobTransferWarnRental:
    'There is an open rental agreement for this job ({nr}). It is NOT handed over and stays with you.',
  jobTransferWarnAlready:
    'This job has already been handed over or shared. A new export replaces the saved key — the previous one is filled in below.',
  jobTransferWarnSameJob:
    'You already have a job for this vehicle and this customer ({nr}). Check whether this really is a second job.',
  jobTransferConfirmTitle: 'Was the File Handed Over?',
  jobTransferConfirmBody:
    'Has the file really been saved or sent? The job is now set to «Handed Over» and locked.',
  jobTransferConfirmYes: 'Yes, Handed Over',
  jobTransferPlainEmailTitle: 'Send Unencrypted?',
  jobTransferPlainEmailBody:
    "The file contains the customer's name and address and the complete damage, and it goes by e-mail unencrypted. You can open «Encrypt File» instead and send the key separately.",
  jobTransferPlainEmailYes: 'Send Anyway',
  jobTransferCustomerTitle: 'Customer',
  jobTransferCustomerLink: 'Link to an existing customer',
  jobTransferCustomerMaybe: 'Could this be the customer?',
  jobTransferCustomerSpellingNote: 'different spelling',
  jobTransferCustomerSimilarNote: 'similar name — please check',
  jobTransferCustomerAmbiguous: 'several customers with this name — please check',
  jobTransferCustomerCreate: 'Add as a new customer',
  jobTransferCustomerNone: 'Import without a customer',
  jobTransferCustomerNoneHint: 'Assign one later in the job.',
  jobTransferRevertConfirm:
    'The job is released again and can be edited and billed here. Make sure that the other workshop has NOT taken it over — otherwise there will be two invoices for the same repair.',
  jobTransferRevertDone: 'Handover undone — the job is released again.',
  jobTransferRevertSharedConfirm:
    'The «Shared» mark is removed. The job was never locked and stays unchanged — but check that the partner workshop really has not received the file.',
  jobTransferRevertSharedDone: 'Sharing stopped — the mark has been removed.',
  auditTransferredOutFull: 'Job handed over completely',
  auditTransferredOutShared: 'Job shared with partner',
  auditTransferredIn: 'Job taken over',
  timelineEventTransferredOut: 'Job handed over',
  timelineEventTransferredIn: 'Job taken over',
  timelineEventTransferReverted: 'Handover undone',
  jobPackageExportMissingAttachments:
    'Package created — {n} attachment(s) could not be read (no access to the job folder).',
  jobPackageExportWithWarnings: 'Package created — see README.txt in the ZIP for notes.',
  jobPackageExportFailed: 'Export failed.',
  jobPackageReadmeTitle: 'Zelvano — Job Package',
  jobPackageReadmeCreated: 'Created on',
  jobPackageReadmeReport: 'Report No.',
  jobPackageReadmeCustomer: 'Customer',
  jobPackageReadmeVehicle: 'Vehicle',
  jobPackageReadmePlate: 'Licence plate',
  jobPackageReadmeVin: 'VIN',
  jobPackageReadmeDate: 'Date',
  jobPackageReadmeStatus: 'Status',
  jobPackageReadmeRegion: 'Region',
  jobPackageReadmeContents: 'Contents',
  jobPackageReadmeNotes: 'Notes',
  jobPackageReadmePhotos: 'Photos',
  jobPackageReadmeAttachments: 'Attachments',
  jobPackageReadmeHistory: 'Activity entries',
  jobPackageReadmeAttachmentsMissing:
    '{n} attachment(s) could not be read (no access to the job folder, or file not found).',
  jobPackageReadmeChainValid: 'Hash chain verified',
  jobPackageReadmeChainInvalid: 'Hash chain invalid from entry {id}',
  jobPackageReadmePdfFallback: 'PDF conversion failed — HTML enclosed',
  jobPackageReadmeReportFailed: 'The report could not be generated',
  jobPackageReadmeGenerated: 'Created with Zelvano',
  subStateZugewiesen: 'assigned',
  subStateInArbeit: 'in progress',
  subStateOffen: 'unpaid',
  subStateBezahlt: 'paid',
  subStateStorniert: 'cancelled',
}
