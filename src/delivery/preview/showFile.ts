/*
 * Opens a finished file either in the app's own preview, with download and print beside it, or
 * through openBlob.
 */
import { Download, Printer } from 'lucide-react'
import { isAndroid } from '../../host/detect'
import { downloadBlob, openBlob } from '../../host/downloads'
import { printPdfBlob } from '../../host/printPdfBlob'
import { previewTarget } from '../../state/previewTarget'
import { currentTexts } from '../../storage/stores/currentTexts'

/** Above whatever is on screen. A phone has other apps for it. */
export async function showFile(file: Blob, filename: string) {
  // Compared by its beginning because a type can carry parameters, as in
  // "application/pdf;charset=utf-8". A blob without a type also goes to openBlob.
  if (isAndroid() || !file.type.startsWith('application/pdf')) return openBlob(file, filename)
  const t = currentTexts()
  const actions = [
    { icon: Download, label: t.download, run: () => downloadBlob(file, filename) },
    { icon: Printer, label: t.drucken, run: () => printPdfBlob(file, filename), isPrint: true },
  ]
  previewTarget.open({
    title: filename,
    variants: [{ label: filename, load: async () => file, actions }],
  })
}
