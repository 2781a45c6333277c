import { renderInvoice } from '../../documents/invoice/renderInvoice'
import { assembleInvoice, findInvoiceCustomer } from '../../documents/invoicePdf/assembleInvoice'
import { makeInvoicePdf } from '../../documents/invoicePdf/generateInvoicePdfFile'
import { hasHostFileSystem } from '../../host/detect'
import { buildInvoicePdfFileBase } from '../../host/jobFolders/buildInvoicePdfFileBase'
import {
  INVOICE_BACKUP_DIR,
  INVOICE_BACKUP_SUFFIX,
  invoiceVaultYear,
} from '../../host/jobFolders/documentFolders'
import { findFreeName } from '../../host/jobFolders/freeFileName'
import {
  checkExistingFiles,
  type JobFile,
  removeJobFiles,
  saveJobFiles,
} from '../../host/jobFolders/jobFolderFiles'
import { formatDisplayPath } from '../../host/jobFolders/jobFolderPath'
import { sanitizePathSegment } from '../../host/workFolder/pathSegments'
import { INVOICES_DIR } from '../../host/workFolder/workFolderLayout'
import { describePaper } from '../../records/invoices/describePaper'
import { changeOf, readStamps } from '../../records/merging/stamps'
import type { InvoiceRecord } from '../../records/types/invoice'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { keepWrittenFiles } from '../../storage/repository/writtenFiles'
import { useMasterLists } from '../../storage/stores/masterLists'
import { areSettingsSaved, useSettings } from '../../storage/stores/settings'
import { explainFailure } from '../explainFailure'
import { forgetAnswer, mayReplace } from '../jobFolders/overwriteQuestion'
import { tellPapersFollow, tellSavedFiles } from '../jobFolders/tellSavedFiles'
import type { FileOutcome } from '../waitingQueue'

/** Two devices can have given out one number, to one customer even. */
async function findName(invoice: InvoiceRecord) {
  const customer = findInvoiceCustomer(invoice, useMasterLists.getState().customers)
  const name = `${buildInvoicePdfFileBase(invoice, customer, useSettings.getState())}.pdf`
  const others = await estimateRepo.listInvoicesWithNumber(invoice.invoiceNumber ?? '')
  const taken = others.filter(({ id }) => id !== invoice.id).flatMap(listNames)
  return findFreeName(name, taken)
}

const listNames = ({ writtenFiles }: InvoiceRecord) => Object.keys(writtenFiles?.files ?? {})

function readLastChange(invoice: InvoiceRecord) {
  const [version, writer] = changeOf(readStamps(invoice).changes, 'paper')
  return {
    /** An earlier release saved it last, and wrote its file. */
    isOfEarlierRelease: writer === '',
    /** It followed its jobs, which the user has agreed to. */
    isAutomatic: !Number.isInteger(version),
  }
}

/** The page as the invoice is stored: devices with other settings would else correct each other. */
async function print(invoice: InvoiceRecord, filename: string) {
  const assembled = await assembleInvoice(invoice, { isAsStored: true })
  const html = renderInvoice(assembled.input, assembled.texts)
  return makeInvoicePdf({ assembled, html, filename }, { isSilent: true })
}

/** A plain browser keeps no record files, so other programs find the invoice here. */
function listCopies(invoice: InvoiceRecord): JobFile[] {
  if (hasHostFileSystem()) return []
  const filename = sanitizePathSegment(invoice.invoiceNumber) + INVOICE_BACKUP_SUFFIX
  const content = JSON.stringify(invoice, null, 2)
  return [{ filename, subfolder: INVOICE_BACKUP_DIR, content }]
}

/** The printed invoice among those of its year, with its data beside it. */
export async function writeInvoicePdf(id: string): Promise<FileOutcome> {
  const invoice = await estimateRepo.getInvoice(id)
  if (!invoice?.invoiceNumber || invoice.issueIncomplete) return 'done'

  const folder = { year: invoiceVaultYear(invoice), firma: INVOICES_DIR }
  const filename = await findName(invoice)
  const state = describePaper(invoice)
  const written = { [filename]: state }
  const { isOfEarlierRelease, isAutomatic } = readLastChange(invoice)
  const before = invoice.writtenFiles?.files ?? (isOfEarlierRelease ? written : {})
  const there = await checkExistingFiles(folder, [filename, ...Object.keys(before)])
  const isThere = there.includes(filename)
  const gone = there.filter((name) => name !== filename)
  if (isThere && before[filename] === state && gone.length === 0) {
    await keepWrittenFiles('invoices', id, written)
    return 'done'
  }
  if (!areSettingsSaved()) return 'failed'
  const wanted = { table: 'invoices', id } as const
  // Who has an invoice recalculated was asked about that.
  const isAgreed = isAutomatic || before[filename] === ''
  if ((isThere || gone.length > 0) && !isAgreed) {
    const isAllowed = mayReplace({ ...wanted, folder: formatDisplayPath(folder), state })
    if (!isAllowed) return isAllowed === undefined ? 'failed' : 'done'
  }
  const pdf = await print(invoice, filename)
  if (!pdf) {
    tellPapersFollow(invoice)
    return 'failed'
  }
  // It may have been recalculated while it was printed: then the next run prints it once more.
  const newest = await estimateRepo.getInvoice(id)
  const isSame = newest?.writtenFiles?.change === invoice.writtenFiles?.change
  if (!isSame) written[filename] = ''
  // Else a PDF that a crash leaves without a note would pass for somebody else's.
  if (!isThere && gone.length === 0) await keepWrittenFiles('invoices', id, written)
  try {
    await saveJobFiles(folder, [{ filename, content: pdf }, ...listCopies(invoice)])
  } catch (failure) {
    console.warn('[vault] the PDF of an invoice was not written', failure)
    return explainFailure()
  }
  if (!(await removeJobFiles(folder, gone))) return explainFailure()
  await keepWrittenFiles('invoices', id, written)
  forgetAnswer(wanted)
  tellSavedFiles(invoice, folder)
  return 'done'
}
