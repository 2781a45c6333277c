/*
 * Does on this machine what native plugins do on a phone, so that the page's code for phones can
 * run in a desktop browser. Printing, mail and photo sessions go through the server's own modules,
 * while drafts, shared requests and packages end as files below `folder`, where tests can read
 * them. Events take the other direction, through `tellPage` to the listeners in the page.
 */
import { createHash } from 'node:crypto'
import { mkdir, readFile, rm, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { renderPdf } from '../server/pdf/renderPdf'
import { createPhoneSessions } from '../server/phone/phoneSessions'
import { sendEmail } from '../server/routes/sendEmail'
import type { ZelvanoCompanion } from '../src/host/android/androidCompanion'
import type { NativeMailResult } from '../src/host/android/androidMailRoutes'
import type { ZelvanoUpdater } from '../src/host/android/androidUpdater'
import type { RouteReply } from '../src/host/hostReply'
import { errorText } from '../src/utils/errorText'

type PrintRequest = { html?: string; htmlPath?: string; filename: string }

/** A phone's printer finds photos beside the page; the one of this machine loads no files. */
async function readStagedPage(uri: string) {
  const path = fileURLToPath(uri)
  const page = await readFile(path, 'utf8')
  // Each name once, as a photo may stand in the page several times. Without a match the set is
  // made from `null` and is empty, and the page comes back unchanged.
  const names = [...new Set(page.match(/photo-\d+\.\w+/g))]
  const photos = names.map((name) => readFile(join(dirname(path), name), 'base64'))
  const contents = await Promise.all(photos)
  // `contents` has kept the order of `names`, so the same index fits both.
  return names.reduce(
    (html, name, index) => html.replaceAll(name, `data:image/jpeg;base64,${contents[index]}`),
    page,
  )
}

/** The plugin tells in its own fields what the route tells in others. */
function toPluginResult({ status, body }: RouteReply): NativeMailResult {
  const { errorCode, details } = body as { errorCode?: string; details?: string }
  // Only 200 counts as success. `errorCode` becomes `code` and `details` becomes `error`; they
  // come after the spread, so they win over fields of the same name in the body.
  return { ...body, success: status === 200, code: errorCode, error: details }
}

/** Tells the listeners of a plugin in the page, and answers whether there are any. */
export type TellPage = (plugin: string, event: string, payload: object) => Promise<boolean>

/** Takes photos of other phones as the desktop does, and hands them over as files. */
function createCompanionPlugin(
  folder: string,
  tellPage: TellPage,
): Omit<typeof ZelvanoCompanion, 'onEvent'> {
  const tell = (event: object) => tellPage('ZelvanoCompanion', 'companionEvent', event)
  const sessions = createPhoneSessions({
    // Nobody waits for this answer; only `hand` has to know whether the page is listening.
    tell: (event) => void tell(event),
    async hand({ bytes, ...photo }) {
      const cachePath = `companion-${photo.photoId}.jpg`
      const path = join(folder, 'CACHE', cachePath)
      await mkdir(dirname(path), { recursive: true })
      await writeFile(path, bytes)
      const clear = () => rm(path, { force: true })
      // With a listener the file stays for the page, and the caller gets `clear` to remove it
      // later. Without one nobody would fetch it, so it is removed at once and `undefined` is the
      // answer.
      if (await tell({ ...photo, cachePath, sizeBytes: bytes.length })) return clear
      await clear()
      return undefined
    },
  })
  return {
    getLanCandidates: async () => ({
      success: true,
      candidates: [{ ip: '127.0.0.1', iface: 'wlan0' }],
    }),
    async startSession({ keyPem: key, certPem: cert, captureTemplate: capture, ...request }) {
      const pages = { capture, ping: request.pingHtml }
      // A failure becomes a result with `success: false`, so the page gets an answer here and no
      // rejection.
      return sessions.open({ ...request, identity: { key, cert }, pages }).then(
        (port) => ({ success: true, port }),
        (failure) => ({ success: false, error: errorText(failure) }),
      )
    },
    async stopSession({ token }) {
      sessions.stop(token)
      return { success: true }
    },
    async answerPhoto({ photoId, outcome }) {
      sessions.answer(photoId, outcome)
      return { success: true }
    },
    async getStatus() {
      // Without a session all fields are missing, and `active` is false. `count` is called for its
      // number, and `end` is left out of the reply.
      const { count, end: _end, ...running } = sessions.running() ?? {}
      return { success: true, active: count !== undefined, receivedCount: count?.(), ...running }
    },
  }
}

/** Takes a package like the system, but leaves the page as it is. */
function createUpdaterPlugin(
  folder: string,
  tellPage: TellPage,
): Omit<typeof ZelvanoUpdater, 'onProgress'> {
  const apkPath = join(folder, 'update.apk')
  // Refused at first: `installUpdate` answers `needsPermission` until `requestInstallPermission`
  // has been called.
  let isAllowed = false
  return {
    getStatus: async () => ({ versionName: '1.2.3' }),
    async checkForUpdate({ metadataUrl }) {
      const { version, url, ...release } = await (await fetch(metadataUrl)).json()
      // A relative `url` counts from the address of the metadata; an absolute one stays as it is.
      const apkUrl = new URL(url, metadataUrl).href
      return { success: true, latestVersion: version, apkUrl, ...release }
    },
    async downloadUpdate({ apkUrl, expectedSha256 }) {
      const bytes = Buffer.from(await (await fetch(apkUrl)).arrayBuffer())
      // Told before the hash is compared, so the page hears of 99.6 percent even for a package
      // that is then refused.
      await tellPage('ZelvanoUpdater', 'progress', { percent: 99.6 })
      const digest = createHash('sha256').update(bytes).digest('hex')
      // The digest is lowercase hex and is compared as text. Writing comes after it, so a package
      // that doesn't match is never stored.
      if (expectedSha256 && digest !== expectedSha256) return { success: false, error: 'SHA-256' }
      await writeFile(apkPath, bytes)
      return { success: true, apkPath }
    },
    async installUpdate(request) {
      if (!isAllowed) return { success: false, needsPermission: true }
      await writeFile(join(folder, 'installed.json'), JSON.stringify(request))
      return { success: true }
    },
    async requestInstallPermission() {
      isAllowed = true
    },
  }
}

/**
 * Keeps its values in memory for as long as the object lives. An unknown key is no failure: it
 * gives `success: true` with a `null` value.
 */
function createSecureStore() {
  const secrets = new Map<string, string>()
  return {
    get: async ({ key }: { key: string }) => ({ success: true, value: secrets.get(key) ?? null }),
    async set({ key, value }: { key: string; value: string }) {
      secrets.set(key, value)
      return { success: true }
    },
    async remove({ key }: { key: string }) {
      secrets.delete(key)
      return { success: true }
    },
    keys: async () => ({ keys: [...secrets.keys()] }),
  }
}

/** The native services of a phone, done by this machine. The folder is the root of the phone's files. */
export const createPhoneServices = (folder: string, tellPage: TellPage) => ({
  ZelvanoCompanion: createCompanionPlugin(folder, tellPage),
  ZelvanoUpdater: createUpdaterPlugin(folder, tellPage),
  ZelvanoSecureStore: createSecureStore(),
  ZelvanoPdf: {
    async generate({ html, htmlPath, filename }: PrintRequest) {
      // `html` goes first if both are given; otherwise the page is read from `htmlPath`, with its
      // photos put in.
      const pdf = await renderPdf(html ?? (await readStagedPage(htmlPath ?? '')))
      // Each print replaces the one before. The returned path starts at the root of the phone's
      // files, which is `folder` here.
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
