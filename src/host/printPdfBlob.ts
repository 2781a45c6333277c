import { blobBytesToBase64 } from '../utils/base64'
import { phoneOperation } from './android/phoneBridge'
import { getHostBridge, isAndroid } from './detect'
import { downloadBlob, openBlob } from './downloads'
import { logWarn } from './hostLog'
import { isSuccess } from './hostReply'

const LOG = '[printPdfBlob]'

const ZelvanoPrint = {
  printPdf: phoneOperation<
    { pdfBase64: string; title: string; filename: string },
    { success: boolean; error?: string }
  >('ZelvanoPrint', 'printPdf'),
}

/** Hands a document to the printer of the host. Whatever else it might be is refused. */
export async function printPdfBlob(pdf: Blob, title: string) {
  const header = await pdf.slice(0, 5).text()
  if (!header.startsWith('%PDF')) {
    throw new Error(`printPdfBlob: not a PDF (header "${header}") — refusing to print`)
  }
  if (isAndroid()) await printOnPhone(pdf, title)
  else if (!(await printOnDesktop(pdf, title))) await printInFrame(pdf, title)
}

/** Only for a desktop host that prints by itself; elsewhere the browser's dialog does. */
async function printOnDesktop(pdf: Blob, title: string) {
  const print = getHostBridge()?.printPdf
  if (!print) return false
  try {
    const reply = await print({ pdfBytes: new Uint8Array(await pdf.arrayBuffer()), title })
    if (isSuccess(reply) && reply.body.success) return true
    logWarn(LOG, 'desktop print failed:', reply.body.error)
  } catch (failure) {
    logWarn(LOG, 'desktop print error:', failure)
  }
  return false
}

/** Without a printing service the share sheet offers the apps that can print. */
async function printOnPhone(pdf: Blob, title: string) {
  const filename = /\.pdf$/i.test(title) ? title : `${title}.pdf`
  try {
    const pdfBase64 = await blobBytesToBase64(pdf)
    const { success, error } = await ZelvanoPrint.printPdf({ pdfBase64, title, filename })
    if (success) return
    logWarn(LOG, 'ZelvanoPrint reported failure, falling back to share sheet:', error)
  } catch (failure) {
    logWarn(LOG, 'ZelvanoPrint plugin unavailable, falling back to share sheet:', failure)
  }
  await downloadBlob(pdf, filename)
}

/** Stays until the next print: nothing tells when its dialog is closed, and without it that breaks. */
let printFrame: HTMLIFrameElement | undefined

async function printInFrame(pdf: Blob, title: string) {
  // Out of the frame of a preview: only what has had the focus hears of its return.
  window.focus()
  if (printFrame) URL.revokeObjectURL(printFrame.src)
  printFrame?.remove()
  const frame = document.createElement('iframe')
  printFrame = frame
  frame.title = title
  frame.ariaHidden = 'true'
  frame.tabIndex = -1
  frame.style.cssText = 'position:fixed;right:0;bottom:0;width:0;height:0;border:0'
  try {
    await new Promise((resolve, reject) => {
      frame.onload = resolve
      frame.onerror = reject
      frame.src = URL.createObjectURL(pdf)
      document.body.append(frame)
    })
    const page = frame.contentWindow
    if (!page) throw new Error('iframe has no contentWindow')
    nameWindow(title.replace(/\.pdf$/i, ''))
    page.print()
  } catch (failure) {
    logWarn(LOG, 'iframe print failed, opening in new tab:', failure)
    await openBlob(pdf, title)
  }
}

let ownWindowTitle: string | undefined

function giveTitleBack() {
  document.title = ownWindowTitle ?? document.title
  ownWindowTitle = undefined
}

/** Whichever comes first when the print dialog is closed. */
const RETURN_EVENTS = ['focus', 'pointerdown', 'keydown']

/** A saved file takes its name from the window. */
function nameWindow(name: string) {
  ownWindowTitle ??= document.title
  document.title = name
  const options = { once: true, capture: true }
  for (const event of RETURN_EVENTS) window.addEventListener(event, giveTitleBack, options)
}
