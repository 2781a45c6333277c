import type { NamedBlob } from '../../host/android/androidSharing'
import { renderHtmlToPdf } from '../../host/renderHtmlToPdf'
import { currentTexts } from '../../storage/stores/currentTexts'
import { showToast } from '../../ui/toasts'
import { escapeXml } from '../../utils/xmlText'

/** Without the PDF service the user still gets his document: a page that every browser can print. */
export async function makePdfOrPage(html: string, filename: string): Promise<NamedBlob> {
  try {
    return { blob: await renderHtmlToPdf(html, filename), filename }
  } catch (error) {
    console.warn('[downloadPdfs] no PDF, saving the page:', error)
    showToast({ text: currentTexts().pdfSavedAsPage, tone: 'warning' })
    return asPage(html, filename.replace(/\.pdf$/i, ''))
  }
}

/** Printed by the browser, its PDF is named by the title. */
function asPage(html: string, name: string): NamedBlob {
  const titled = html.replace(/(<title>)[^<]*/i, (_, tag: string) => tag + escapeXml(name))
  return { blob: new Blob([titled], { type: 'text/html' }), filename: `${name}.html` }
}
