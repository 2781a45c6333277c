/*
 * Keeps one list of the application's dialogs and shows those that have something to show. Each
 * entry pairs a target, which is read through a hook, with a part whose code is loaded on demand.
 * Other features open a dialog by setting its target and need not know its component. The order of
 * the list is the order in the page, so a later entry lies above an earlier one of the same
 * stacking level; the general questions therefore come almost last.
 */
import { exportCenterTarget } from '../accounting/exportCenter/exportCenterTarget'
import { preUpdateBackupRun } from '../backup/beforeUpdate/preUpdateBackupRun'
import { photoCameraTarget } from '../capture/camera/photoCameraTarget'
import { docImportTarget } from '../capture/docImport/docImportTarget'
import { jobPhoneTarget } from '../capture/phone/jobPhoneTarget'
import { documentScanTarget } from '../capture/scan/documentScanTarget'
import { approvalTarget } from '../claims/approval/approvalTarget'
import { assignmentTarget } from '../claims/assignment/assignmentTarget'
import { insuranceTarget } from '../claims/insurance/insuranceTarget'
import { shownMail } from '../delivery/compose/openMails'
import { changeNoteQuestion } from '../delivery/principalMails/changeNoteQuestion'
import { mailSetupQuestion } from '../delivery/setup/mailSetup'
import { leftMailQuestion } from '../delivery/underWay/leftMailQuestion'
import { demoLoadProgress } from '../demo/loading/demoProgress'
import { demoFilesProgress } from '../demo/papers/demoFiles'
import { confirmQuestion } from '../dialogs/confirm'
import { noticeTarget } from '../dialogs/notice'
import { phraseQuestion } from '../dialogs/phrase'
import { progressTarget } from '../dialogs/progress'
import { valueQuestion } from '../dialogs/valueQuestion'
import { helpTarget } from '../help/helpTarget'
import { legalTarget } from '../help/legal/legalTarget'
import { categoryTarget } from '../invoicing/categories/categoryTarget'
import { externBilledTarget } from '../invoicing/fromJobs/billedExternally'
import { manualInvoiceTarget } from '../invoicing/manual/manualTarget'
import {
  homeAmountTarget,
  paymentTarget,
  writeOffTarget,
} from '../invoicing/payments/paymentTargets'
import {
  createInvoiceQuestion,
  creditNoteTarget,
  draftQuestion,
  gapOffer,
  invoiceCancellation,
  missingShareQuestion,
  vatStatusQuestion,
} from '../invoicing/questions'
import { handOverTarget } from '../jobFiles/handOver/handOverTarget'
import { shownFile } from '../jobFiles/opening/receivedFiles'
import { cancellationTarget } from '../jobs/lifecycle/cancelJob'
import { protocolTarget } from '../receipts/protocol/protocolTarget'
import { quittungRapportTarget } from '../receipts/receiptTarget'
import {
  rentalCancellation,
  rentalReturnTarget,
  rentalTarget,
} from '../receipts/rentals/rentalTarget'
import { receiptCancellation } from '../receipts/tab/receiptCancellation'
import { globalSearch } from '../search/globalSearch'
import { vatRateTarget } from '../settings/finance/vatRate/vatRateTarget'
import { languageTarget } from '../settings/language/languageTargets'
import { settingsTarget } from '../settings/openSettings'
import { addressBookTarget } from '../state/addressBookTarget'
import { historyTarget } from '../state/historyTarget'
import { previewScreen, previewTarget } from '../state/previewTarget'
import { photoSearchTarget, restoreTarget } from '../state/restoreTarget'
import { forwardTarget } from '../subcontracting/handingOn/forwardTarget'
import { loadSubAssignmentModal } from '../subcontracting/manage/loadSubAssignmentModal'
import { subAssignmentTarget } from '../subcontracting/manage/subAssignmentTarget'
import { rateQuestion } from '../subcontracting/ownReports/rateQuestion'
import { receivedJobTarget } from '../subcontracting/received/receivedJobTarget'
import { changedPrincipalQuestion } from '../subcontracting/receiving/principalQuestion'
import {
  delegationTarget,
  loadSubNewCustomerWizard,
} from '../subcontracting/sending/delegationTarget'
import { subReportTarget } from '../subcontracting/subReports/subReportTarget'
import { LazyModalBoundary } from '../ui/LazyModalBoundary'
import { LazyPart, lazyPart } from '../ui/LazyPart'
import { changelogTarget } from '../updates/changelog/changelogTarget'
import { snapshotBackfillTarget } from '../upgrades/pinning/snapshotBackfillTarget'
import { folderSwitchQuestion } from '../vault/choosing/folderSwitchQuestion'
import { overwriteTarget } from '../vault/jobFolders/overwriteQuestion'
import { photoMigrationTarget } from '../vault/jobFolders/photoMigrationTarget'
import { logSplitTarget } from '../vault/oldLayouts/offerLogSplit'
import { conflictQuestion } from '../vault/questions/conflictQuestion'
import { peerUpdateInfo } from '../vault/questions/peerUpdateTarget'
import { useFirstSync } from '../vault/running/folderRead'
import { fillingTarget } from '../vault/seeding/fillingTarget'
import { webDavWizard } from '../vault/webDav/webDavWizard'
import { firstLanguageTarget, welcomeTarget } from '../welcome/firstQuestions'

/**
 * A hook that says whether there is something to show. Null means closed and is the only value
 * that does: undefined, false, 0 or an empty string would open the dialog.
 */
type Target = { use: () => unknown }

/**
 * Makes a list entry. It must run at module level, as it does throughout here, because each call
 * creates a new lazy part; made while rendering, the part would be another one each time and the
 * dialog would start anew. The loader resolves to a component that needs no props, since only the
 * part is handed on when it is shown.
 */
const dialog = (target: Target, load: Parameters<typeof lazyPart>[0]) => ({
  target,
  part: lazyPart(load),
})

/** Old logs can wait until a new installation knows its language and region. */
const settledLogSplit: Target = {
  // Has the same shape as a stored target, but its value is derived from three others. The dialog
  // list needs no special case for it.
  use() {
    // All three hooks are called on every render, before anything is decided. Returning early or
    // chaining them with && would change the number of hooks between renders, which React does not
    // allow.
    const folder = logSplitTarget.use()
    const first = [firstLanguageTarget.use(), welcomeTarget.use()]
    // Both questions must be null before the folder is let through. While the language question is
    // open and the welcome is not, the check is false and the result null, so the split stays
    // closed; it opens by itself once the language is answered, as this hook then runs again. The
    // folder's target is not touched meanwhile, so nothing is lost by waiting.
    return first.every((question) => question === null) ? folder : null
  },
}

/** Any work can end in one of them, so their code comes before that of all others. */
const QUESTIONS = [
  dialog(confirmQuestion, async () => (await import('../dialogs/ConfirmDialog')).ConfirmDialog),
  dialog(noticeTarget, async () => (await import('../dialogs/NoticeDialog')).NoticeDialog),
]

/** Opened by a key while somebody types: until it is here, his letters would go on into the job. */
const SEARCH = dialog(globalSearch, async () => {
  // Both modules are requested at once, so loads of 80 and 120 ms take about 120 ms instead of
  // 200. If either fails, the whole load fails, and the search never appears without its groups.
  const [{ GlobalSearchModal }, { SEARCH_GROUPS }] = await Promise.all([
    import('../search/GlobalSearchModal'),
    import('./searchGroups'),
  ])
  // The groups are bound here because the part is rendered without props. The wrapper is created
  // in the loader and not during a render, where each new function would be a new component type
  // to React and what was typed would be lost.
  return () => <GlobalSearchModal groups={SEARCH_GROUPS} />
})

/**
 * Has a name of its own because it is needed twice: as an entry in the list below, where its place
 * decides its layer, and for its loader.
 */
const PREVIEW = dialog(
  previewTarget,
  async () => (await import('../delivery/preview/PreviewOverlay')).PreviewOverlay,
)
// Runs as soon as this module is loaded, before any dialog is rendered. It gives the state module
// the means to load the preview without importing the component itself, which would pull that code
// into whatever uses the state.
previewScreen.attach(PREVIEW.part.load)

/** One entry each, the lowest layer first. */
const DIALOGS = [
  dialog(
    snapshotBackfillTarget,
    async () => (await import('../upgrades/pinning/SnapshotBackfillDialog')).SnapshotBackfillDialog,
  ),
  dialog(helpTarget, async () => (await import('../help/HelpModal')).HelpModal),
  dialog(
    changelogTarget,
    async () => (await import('../updates/changelog/ChangelogModal')).ChangelogModal,
  ),
  dialog(legalTarget, async () => (await import('../help/legal/LegalModal')).LegalModal),
  dialog(delegationTarget, loadSubNewCustomerWizard),
  dialog(subAssignmentTarget, loadSubAssignmentModal),
  dialog(
    receivedJobTarget,
    async () =>
      (await import('../subcontracting/received/ReceivedSubJobModal')).ReceivedSubJobModal,
  ),
  dialog(
    forwardTarget,
    async () => (await import('../subcontracting/handingOn/ForwardToSubDialog')).ForwardToSubDialog,
  ),
  dialog(
    subReportTarget,
    async () => (await import('../subcontracting/subReports/VonSubReportModal')).VonSubReportModal,
  ),
  dialog(
    insuranceTarget,
    async () => (await import('../claims/insurance/InsuranceWorkflowModal')).InsuranceWorkflowModal,
  ),
  dialog(
    addressBookTarget,
    async () => (await import('../addressbook/AddressBookModal')).AddressBookModal,
  ),
  dialog(
    externBilledTarget,
    async () =>
      (await import('../invoicing/fromJobs/MarkBilledExternallyDialog')).MarkBilledExternallyDialog,
  ),
  dialog(
    cancellationTarget,
    async () => (await import('../jobs/lifecycle/CancelDocumentModal')).CancelDocumentModal,
  ),
  dialog(
    quittungRapportTarget,
    async () => (await import('../receipts/ReceiptModal')).ReceiptModal,
  ),
  dialog(
    protocolTarget,
    async () =>
      (await import('../receipts/protocol/AcceptanceProtocolModal')).AcceptanceProtocolModal,
  ),
  dialog(
    rentalTarget,
    async () => (await import('../receipts/rentals/RentalAgreementModal')).RentalAgreementModal,
  ),
  dialog(
    rentalReturnTarget,
    async () => (await import('../receipts/rentals/RentalReturnModal')).RentalReturnModal,
  ),
  dialog(
    assignmentTarget,
    async () => (await import('../claims/assignment/AbtretungModal')).AbtretungModal,
  ),
  dialog(
    approvalTarget,
    async () => (await import('../claims/approval/CustomerApprovalModal')).CustomerApprovalModal,
  ),
  dialog(
    handOverTarget,
    async () =>
      (await import('../jobFiles/handOver/JobTransferExportModal')).JobTransferExportModal,
  ),
  dialog(shownFile, async () => {
    // The file kinds are fetched along with the dialog, so neither is part of the code loaded at
    // first. A new kind belongs in that list and needs no change here.
    const [{ JobFileDialog }, { JOB_FILE_KINDS }] = await Promise.all([
      import('../jobFiles/opening/JobFileDialog'),
      import('./jobFileKinds'),
    ])
    // Takes no props itself, as the lazy part passes none; the loaded kinds reach the dialog
    // through this closure.
    return () => <JobFileDialog kinds={JOB_FILE_KINDS} />
  }),
  dialog(
    changedPrincipalQuestion,
    async () =>
      (await import('../subcontracting/receiving/AuftraggeberChangedDialog'))
        .AuftraggeberChangedDialog,
  ),
  dialog(
    rateQuestion,
    async () =>
      (await import('../subcontracting/ownReports/AuftraggeberRateCaptureDialog'))
        .AuftraggeberRateCaptureDialog,
  ),
  dialog(
    photoCameraTarget,
    async () => (await import('../capture/camera/PhotoCamera')).PhotoCamera,
  ),
  dialog(jobPhoneTarget, async () => (await import('../capture/phone/JobPhone')).JobPhone),
  dialog(
    docImportTarget,
    async () =>
      (await import('../capture/docImport/dialog/DocumentImportModal')).DocumentImportModal,
  ),
  dialog(
    documentScanTarget,
    async () => (await import('../capture/scan/DocumentScanModal')).DocumentScanModal,
  ),
  dialog(historyTarget, async () => (await import('../history/HistorySidebar')).HistorySidebar),
  dialog(
    shownMail,
    async () => (await import('../delivery/compose/EmailPreviewModal')).EmailPreviewModal,
  ),
  dialog(
    mailSetupQuestion,
    async () => (await import('../delivery/setup/SmtpSetupModal')).SmtpSetupModal,
  ),
  dialog(
    leftMailQuestion,
    async () => (await import('../delivery/underWay/LeftMailDialog')).LeftMailDialog,
  ),
  dialog(
    changeNoteQuestion,
    async () => (await import('../delivery/principalMails/ChangeNoteDialog')).ChangeNoteDialog,
  ),
  dialog(settingsTarget, async () => {
    // The cards come from a module next to this one and are handed in, so the code they bring
    // along is loaded only when somebody opens the settings.
    const [{ SettingsDialog }, { SETTINGS_CARDS }] = await Promise.all([
      import('../settings/dialog/SettingsDialog'),
      import('./settingsCards'),
    ])
    // The same list object is passed on every render, so the dialog sees its cards as unchanged.
    return () => <SettingsDialog cards={SETTINGS_CARDS} />
  }),
  dialog(
    vatRateTarget,
    async () => (await import('../settings/finance/vatRate/VatRateDialog')).VatRateDialog,
  ),
  dialog(
    exportCenterTarget,
    async () => (await import('../accounting/exportCenter/ExportCenterModal')).ExportCenterModal,
  ),
  PREVIEW,
  dialog(
    invoiceCancellation,
    async () => (await import('../invoicing/takingBack/CancelInvoiceDialog')).CancelInvoiceDialog,
  ),
  dialog(
    receiptCancellation,
    async () => (await import('../receipts/tab/CancelReceiptDialog')).CancelReceiptDialog,
  ),
  dialog(
    rentalCancellation,
    async () => (await import('../receipts/rentals/CancelRentalDialog')).CancelRentalDialog,
  ),
  dialog(
    creditNoteTarget,
    async () => (await import('../invoicing/takingBack/CreditNoteModal')).CreditNoteModal,
  ),
  dialog(
    manualInvoiceTarget,
    async () => (await import('../invoicing/manual/ManualInvoiceModal')).ManualInvoiceModal,
  ),
  dialog(
    categoryTarget,
    async () =>
      (await import('../invoicing/categories/InvoiceCategoryTypeModal')).InvoiceCategoryTypeModal,
  ),
  dialog(
    paymentTarget,
    async () => (await import('../invoicing/payments/PaymentReceivedModal')).PaymentReceivedModal,
  ),
  dialog(
    homeAmountTarget,
    async () =>
      (await import('../invoicing/payments/ManualLocalAmountModal')).ManualLocalAmountModal,
  ),
  dialog(
    writeOffTarget,
    async () => (await import('../invoicing/payments/WriteOffModal')).WriteOffModal,
  ),
  dialog(
    createInvoiceQuestion,
    async () => (await import('../invoicing/fromJobs/CreateInvoiceConfirm')).CreateInvoiceConfirm,
  ),
  dialog(
    missingShareQuestion,
    async () =>
      (await import('../invoicing/principals/SubRemunerationPromptModal'))
        .SubRemunerationPromptModal,
  ),
  dialog(
    draftQuestion,
    async () => (await import('../invoicing/fromJobs/DraftExistsDialog')).DraftExistsDialog,
  ),
  dialog(
    vatStatusQuestion,
    async () => (await import('../invoicing/fromJobs/VatStatusDialog')).VatStatusDialog,
  ),
  dialog(
    gapOffer,
    async () => (await import('../invoicing/issuing/InvoiceGapOfferModal')).InvoiceGapOfferModal,
  ),
  dialog(
    languageTarget,
    async () => (await import('../settings/language/LanguageQuickModal')).LanguageQuickModal,
  ),
  SEARCH,
  dialog(
    webDavWizard,
    async () => (await import('../vault/webDav/WebDavSetupWizard')).WebDavSetupWizard,
  ),
  dialog(
    folderSwitchQuestion,
    async () => (await import('../vault/choosing/WorkFolderSwitchDialog')).WorkFolderSwitchDialog,
  ),
  dialog(fillingTarget, async () => (await import('../vault/seeding/FillingDialog')).FillingDialog),
  dialog(settledLogSplit, async () => {
    // The backup function is loaded together with the dialog, although it is no component. By the
    // time the button can be pressed the function is there, and pressing it starts no further
    // load.
    const [{ JsonlShardingMigrationDialog }, { exportBackup }] = await Promise.all([
      import('../vault/oldLayouts/JsonlShardingMigrationDialog'),
      import('../backup/menu/exportBackup'),
    ])
    // The arrow function fixes the kind of backup and drops whatever the dialog passes to its
    // callback, such as a click event, which would otherwise arrive as the first argument.
    return () => (
      <JsonlShardingMigrationDialog onManualBackup={() => exportBackup('vollstaendig')} />
    )
  }),
  dialog(
    conflictQuestion,
    async () => (await import('../vault/questions/VaultConflictModal')).VaultConflictModal,
  ),
  dialog(
    peerUpdateInfo,
    async () => (await import('../vault/questions/PeerUpdateInfoDialog')).PeerUpdateInfoDialog,
  ),
  dialog(
    photoMigrationTarget,
    async () => (await import('../vault/jobFolders/PhotoMigrationModal')).PhotoMigrationModal,
  ),
  dialog(
    { use: useFirstSync },
    async () => (await import('../vault/running/FirstSyncOverlay')).FirstSyncOverlay,
  ),
  dialog(
    overwriteTarget,
    async () => (await import('../vault/jobFolders/ConfirmOverwriteDialog')).ConfirmOverwriteDialog,
  ),
  dialog(
    restoreTarget,
    async () => (await import('../backup/dialogs/RestoreDialog')).RestoreDialog,
  ),
  dialog(
    photoSearchTarget,
    async () => (await import('../backup/dialogs/PhotoSearchDialog')).PhotoSearchDialog,
  ),
  dialog(
    preUpdateBackupRun,
    async () =>
      (await import('../backup/beforeUpdate/PreUpdateBackupOverlay')).PreUpdateBackupOverlay,
  ),
  dialog(
    valueQuestion,
    async () => (await import('../dialogs/ValueQuestionDialog')).ValueQuestionDialog,
  ),
  dialog(
    firstLanguageTarget,
    async () => (await import('../welcome/FirstRunLanguageModal')).FirstRunLanguageModal,
  ),
  dialog(welcomeTarget, async () => (await import('../welcome/WelcomeModal')).WelcomeModal),
  dialog(phraseQuestion, async () => (await import('../dialogs/PhraseDialog')).PhraseDialog),
  dialog(progressTarget, async () => (await import('../dialogs/ProgressDialog')).ProgressDialog),
  ...QUESTIONS,
  dialog(
    demoFilesProgress,
    async () => (await import('../demo/overlays/DemoPdfGenOverlay')).DemoPdfGenOverlay,
  ),
  dialog(
    demoLoadProgress,
    async () => (await import('../demo/overlays/DemoImportOverlay')).DemoImportOverlay,
  ),
]

/** The dialogs of the whole application. */
export function Dialogs() {
  // Every entry is mounted all the time, but a closed one does no more than read its target. The
  // index is good enough as a key, because the list is built once and never sorted, shortened or
  // extended while the application runs.
  return (
    <>
      {DIALOGS.map((dialog, index) => (
        <LazyDialog key={index} {...dialog} />
      ))}
    </>
  )
}

/** Its code is needed only once there is something that the dialog is about. */
function LazyDialog({ target, part }: (typeof DIALOGS)[number]) {
  // The hook is called whether the dialog is open or not, since this is how a closed one learns
  // that it has to open. As each entry is a component of its own, a change of one target renders
  // that entry and leaves its siblings alone.
  const isOpen = target.use() !== null
  // While closed this yields false, which React renders as nothing, so the lazy part is not
  // rendered and asks for no code. Closing unmounts the dialog: its local state is gone when it
  // opens again, and anything that must survive belongs in the target or a store. Each open dialog
  // has a boundary of its own.
  return (
    isOpen && (
      <LazyModalBoundary>
        <LazyPart part={part} />
      </LazyModalBoundary>
    )
  )
}
