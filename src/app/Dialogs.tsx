import type { ComponentProps } from 'react'
import { shownMail } from '../delivery/compose/openMails'
import { mailSetupQuestion } from '../delivery/setup/mailSetup'
import { externBilledTarget } from '../invoicing/billedExternally'
import { categoryTarget } from '../invoicing/categories/categoryTarget'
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
} from '../invoicing/questions'
import { cancellationTarget } from '../jobs/lifecycle/cancelJob'
import { GlobalSearch } from '../search/GlobalSearch'
import { firstLanguageTarget, languageTarget } from '../settings/language/languageTargets'
import { settingsTarget } from '../settings/openSettings'
import { LazyModalBoundary } from '../ui/LazyModalBoundary'
import { LazyPart, lazyPart } from '../ui/LazyPart'
import { ConfirmDialog } from './dialogs/ConfirmDialog'
import { NoticeDialog } from './dialogs/NoticeDialog'
import { ProgressDialog } from './dialogs/ProgressDialog'
import { SEARCH_GROUPS } from './searchGroups'
import { addressBookTarget } from './state/addressBookTarget'
import { historyTarget } from './state/historyTarget'
import { previewTarget } from './state/previewTarget'

const ADDRESS_BOOK = lazyPart(
  async () => (await import('../addressbook/AddressBookModal')).AddressBookModal,
)
const BILLED_EXTERNALLY = lazyPart(
  async () => (await import('../invoicing/MarkBilledExternallyDialog')).MarkBilledExternallyDialog,
)
const CANCELLATION = lazyPart(
  async () => (await import('../jobs/lifecycle/CancelDocumentModal')).CancelDocumentModal,
)
const PREVIEW = lazyPart(
  async () => (await import('../delivery/preview/PreviewOverlay')).PreviewOverlay,
)
const CREATE_INVOICE = lazyPart(
  async () => (await import('../invoicing/CreateInvoiceConfirm')).CreateInvoiceConfirm,
)
const CANCEL_INVOICE = lazyPart(
  async () => (await import('../invoicing/CancelInvoiceDialog')).CancelInvoiceDialog,
)
const CREDIT_NOTE = lazyPart(
  async () => (await import('../invoicing/CreditNoteModal')).CreditNoteModal,
)
const DRAFT_EXISTS = lazyPart(
  async () => (await import('../invoicing/DraftExistsDialog')).DraftExistsDialog,
)
const GAP_OFFER = lazyPart(
  async () => (await import('../invoicing/InvoiceGapOfferModal')).InvoiceGapOfferModal,
)
const EMAIL = lazyPart(
  async () => (await import('../delivery/compose/EmailPreviewModal')).EmailPreviewModal,
)
const HISTORY = lazyPart(async () => (await import('../history/HistorySidebar')).HistorySidebar)
const HOME_AMOUNT = lazyPart(
  async () => (await import('../invoicing/payments/ManualLocalAmountModal')).ManualLocalAmountModal,
)
const MAIL_SETUP = lazyPart(
  async () => (await import('../delivery/setup/SmtpSetupModal')).SmtpSetupModal,
)
const CATEGORY = lazyPart(
  async () =>
    (await import('../invoicing/categories/InvoiceCategoryTypeModal')).InvoiceCategoryTypeModal,
)
const MANUAL_INVOICE = lazyPart(
  async () => (await import('../invoicing/manual/ManualInvoiceModal')).ManualInvoiceModal,
)
const PAYMENT = lazyPart(
  async () => (await import('../invoicing/payments/PaymentReceivedModal')).PaymentReceivedModal,
)
const WRITE_OFF = lazyPart(
  async () => (await import('../invoicing/payments/WriteOffModal')).WriteOffModal,
)
const LANGUAGE = lazyPart(
  async () => (await import('../settings/language/LanguageQuickModal')).LanguageQuickModal,
)
const FIRST_LANGUAGE = lazyPart(
  async () => (await import('../settings/language/FirstRunLanguageModal')).FirstRunLanguageModal,
)
const SETTINGS = lazyPart(async () => {
  const [{ SettingsDialog }, { SETTINGS_CARDS }] = await Promise.all([
    import('../settings/dialog/SettingsDialog'),
    import('./settingsCards'),
  ])
  return () => <SettingsDialog cards={SETTINGS_CARDS} />
})

/** The dialogs of the whole application, lowest layer first: one line a feature. */
export function Dialogs() {
  return (
    <>
      <LazyDialog target={addressBookTarget} part={ADDRESS_BOOK} />
      <LazyDialog target={externBilledTarget} part={BILLED_EXTERNALLY} />
      <LazyDialog target={cancellationTarget} part={CANCELLATION} />
      <LazyDialog target={historyTarget} part={HISTORY} />
      <LazyDialog target={shownMail} part={EMAIL} />
      <LazyDialog target={mailSetupQuestion} part={MAIL_SETUP} />
      <LazyDialog target={settingsTarget} part={SETTINGS} />
      <LazyDialog target={previewTarget} part={PREVIEW} />
      <LazyDialog target={invoiceCancellation} part={CANCEL_INVOICE} />
      <LazyDialog target={creditNoteTarget} part={CREDIT_NOTE} />
      <LazyDialog target={manualInvoiceTarget} part={MANUAL_INVOICE} />
      <LazyDialog target={categoryTarget} part={CATEGORY} />
      <LazyDialog target={paymentTarget} part={PAYMENT} />
      <LazyDialog target={homeAmountTarget} part={HOME_AMOUNT} />
      <LazyDialog target={writeOffTarget} part={WRITE_OFF} />
      <LazyDialog target={createInvoiceQuestion} part={CREATE_INVOICE} />
      <LazyDialog target={draftQuestion} part={DRAFT_EXISTS} />
      <LazyDialog target={gapOffer} part={GAP_OFFER} />
      <LazyDialog target={languageTarget} part={LANGUAGE} />
      <LazyDialog target={firstLanguageTarget} part={FIRST_LANGUAGE} />
      <GlobalSearch groups={SEARCH_GROUPS} />
      <ProgressDialog />
      <ConfirmDialog />
      <NoticeDialog />
    </>
  )
}

type LazyDialogProps = ComponentProps<typeof LazyPart> & { target: { use: () => unknown } }

/** Its code is needed only once there is something that the dialog is about. */
function LazyDialog({ target, part }: LazyDialogProps) {
  const isOpen = target.use() !== null
  return (
    isOpen && (
      <LazyModalBoundary>
        <LazyPart part={part} />
      </LazyModalBoundary>
    )
  )
}
