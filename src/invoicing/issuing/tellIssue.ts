import { isCreditNote } from '../../data/invoices/invoiceFacts'
import { currentTexts } from '../../data/state/currentTexts'
import { isWorkFolderInUse } from '../../host/workFolder/isWorkFolderInUse'
import { showToast } from '../../ui/toasts'
import type { IssueResult } from './issueInvoiceCore'
import { tellPayments } from './takeOverPayments'

/** Without a work folder there is nobody to verify a number with, and nothing to tell of it. */
export async function tellIssue({ halves, outcome, warning, replaced = [] }: IssueResult) {
  const t = currentTexts()
  tellPayments(halves[0], replaced)
  if (outcome === 'taken') return showToast({ text: t.issueVerifyFailedToast, tone: 'error' })
  if (outcome === 'offline' && (await isWorkFolderInUse())) {
    return showToast({ text: t.issueOfflineWarn })
  }
  const numbers = halves.map(({ invoiceNumber }) => invoiceNumber).join(' + ')
  const issued = isCreditNote(halves[0])
    ? t.gutschriftErfolgreich.replace('{nummer}', numbers)
    : t.issueSuccessToast.replace('{number}', numbers)
  if (!warning?.shouldWarn) return showToast({ text: issued, tone: 'success' })
  showToast({ text: `${issued}\n${t.issueStaleVaultWarn}`, tone: 'warning' })
}
