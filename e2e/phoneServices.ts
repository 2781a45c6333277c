import { readFile, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { renderPdf } from '../server/pdf/renderPdf'
import { sendEmail } from '../server/routes/sendEmail'
import type { NativeMailResult } from '../src/host/android/androidMailRoutes'
import type { RouteReply } from '../src/host/hostReply'

type PrintRequest = { html?: string; htmlPath?: string; filename: string }

/** A phone's printer finds photos beside the page; the one of this machine loads no files. */
async function readStagedPage(uri: string) {
  const path = fileURLToPath(uri)
  const page = await readFile(path, 'utf8')
  const names = [...new Set(page.match(/photo-\d+\.\w+/g))]
  const photos = names.map((name) => readFile(join(dirname(path), name), 'base64'))
  const contents = await Promise.all(photos)
  return names.reduce(
    (html, name, index) => html.replaceAll(name, `data:image/jpeg;base64,${contents[index]}`),
    page,
  )
}

/** The plugin tells in its own fields what the route tells in others. */
function toPluginResult({ status, body }: RouteReply): NativeMailResult {
  const { errorCode, details } = body as { errorCode?: string; details?: string }
  return { ...body, success: status === 200, code: errorCode, error: details }
}

/** The native services of a phone, done by this machine. The folder is the root of the phone's files. */
export const createPhoneServices = (folder: string) => ({
  /** Nobody presses the back button here. */
  App: { addListener: async () => undefined },
  ZelvanoPdf: {
    async generate({ html, htmlPath, filename }: PrintRequest) {
      const pdf = await renderPdf(html ?? (await readStagedPage(htmlPath ?? '')))
      await writeFile(join(folder, 'printed.pdf'), pdf)
      return { path: '/printed.pdf', filename, sizeBytes: pdf.length }
    },
  },
  /** The mail app shows what it got; this one writes it down. */
  EmailComposer: {
    open: (mail: object) => writeFile(join(folder, 'mail.json'), JSON.stringify(mail)),
  },
  Share: {
    share: (request: object) => writeFile(join(folder, 'shared.json'), JSON.stringify(request)),
  },
  ZelvanoMail: {
    sendEmail: async (request: Parameters<typeof sendEmail>[0]) =>
      toPluginResult(await sendEmail(request)),
  },
})
