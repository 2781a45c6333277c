import type { CompanyProfile } from '../records/types/companyProfile'
import type {
  CompanionEvent,
  CompanionOptions,
  CompanionSession,
  PhotoOutcome,
} from './companion/companion'
import type { HostReply, RouteReply } from './hostReply'
import type { UpdaterStatus } from './updaterStatus'
import type { VaultFs } from './workFolder/vaultFs'

type Call<Request, Body extends object = object> = (request: Request) => Promise<HostReply<Body>>

/** Returns the removal of the listener. */
type Subscribe<Payload> = (listener: (payload: Payload) => void) => () => void

/** Request records and answers are those of the web route of the same name. */
type RouteHandlers = {
  [Name in
    | 'generatePdf'
    | 'generateZugferdInvoice'
    | 'sendEmail'
    | 'sendHostedEmail'
    | 'testSmtp'
    | 'testImap'
    | 'scanDocument']?: (request: object) => Promise<RouteReply>
}

type SafeDirectory = {
  safeDir: string
  defaultDir: string
  isCustom: boolean
  defaultDirRedirect?: string
  canceled?: boolean
}

type Backup = {
  start: Call<{ target: 'downloads' | 'vault' | 'safe'; outputName: string }, { sessionId: string }>
  addFile: Call<{
    sessionId: string
    archivePath: string
    content: string
    encoding: 'text' | 'base64'
    append?: boolean
    final?: boolean
  }>
  /**
   * Whether each is gone, which is no failure. The host may answer for the first ones alone, so that
   * nobody takes a slow drive for a dead one.
   */
  addPhotosFromVault: Call<
    { sessionId: string; photos: { archivePath: string; vaultRelativePath: string }[] },
    { missing: boolean[] }
  >
  finish: Call<
    {
      sessionId: string
      /** A backup that lacks photos pushes out no older one. */
      keepOlder?: boolean
      /** Every entry is unpacked from the disk before the file counts as written. */
      isReadWhole?: boolean
    },
    {
      filePath: string
      sizeBytes: number
      usedFallback: boolean
      fallbackTier: string
      effectiveDir: string
    }
  >
  cancel: Call<{ sessionId: string }>
  revealFile: Call<{ filePath: string }>
  safeDir?: () => Promise<HostReply<SafeDirectory>>
  pickSafeDir?: () => Promise<HostReply<SafeDirectory>>
  setSafeDir?: Call<{ dir?: string }, SafeDirectory>
  /** What this business has written into safe folders of this computer, and is still there. */
  listOwn?: () => Promise<HostReply<{ paths: string[] }>>
  /** Answers what could not be removed. */
  removeOwn?: () => Promise<HostReply<{ paths: string[] }>>
}

/** Reasons are "too_large", "unreadable" and "damaged". */
export type JobFileOpenError = { reason: string; filename: string; sizeBytes?: number }

export type ImapAppendResult = {
  kind: 'imapAppendResult'
  success: boolean
  errorCode?: string
  error?: string
}

/**
 * What the desktop host places into the page before any of its code runs. A part that is missing is
 * one that this host does not have.
 */
export type HostBridge = RouteHandlers & {
  appVersion?: string
  /** As the business was named when it was added to this computer. */
  companyName?: string
  /** Secrets by their key, read once while the page loads. */
  initialCredentials?: { [key: string]: string }
  /** Ends the window, deletes all files of its browser and opens it anew. */
  startOver?: () => Promise<HostReply>
  printPdf?: Call<{ pdfBytes: Uint8Array; title: string }, { success: boolean }>
  fs?: VaultFs
  cred?: {
    get: Call<string, { value: string | null }>
    set: (key: string, value: string) => Promise<HostReply>
    remove: Call<string>
    clearPrefix: Call<string>
  }
  logging?: {
    append: Call<{ level: 'INFO' | 'WARN' | 'ERROR'; prefix: string; message: string }>
    tail: () => Promise<HostReply<{ text: string }>>
  }
  file?: {
    onSubJobOpen?: Subscribe<{ bytes: Uint8Array; filename: string; sourcePath?: string }>
    onSubJobOpenError?: Subscribe<JobFileOpenError>
  }
  email?: {
    /** The copy to the sent folder, when the host made it after its answer. */
    onEvent?: Subscribe<ImapAppendResult>
  }
  updater?: {
    [Name in 'getStatus' | 'check' | 'download' | 'install']: () => Promise<
      HostReply<UpdaterStatus>
    >
  } & { onEvent?: Subscribe<UpdaterStatus> }
  backup?: Backup
  profiles?: {
    list: () => Promise<HostReply<{ companies: CompanyProfile[] }>>
    /** One that was there before comes back with its data. */
    create: Call<string, { slug: string }>
    launch: (slug: string, jobFilePath?: string) => Promise<HostReply>
    remove: Call<string, { removed: string[] }>
  }
  companion?: {
    start: Call<CompanionOptions, CompanionSession>
    stop: (token: string) => Promise<HostReply>
    answerPhoto: (photoId: string, outcome: PhotoOutcome) => Promise<HostReply>
    onEvent?: Subscribe<CompanionEvent>
  }
}
