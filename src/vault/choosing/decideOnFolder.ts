import { showConfirm } from '../../dialogs/confirm'
import { showAlert } from '../../dialogs/notice'
import { isDesktopHost } from '../../host/detect'
import { writeCount } from '../../locales/writeCount'
import { hasRecords } from '../../storage/countRecords'
import { db } from '../../storage/database'
import { isDemo } from '../../storage/demoMark'
import { countWaitingFiles } from '../../storage/repository/waitingFiles'
import { currentTexts } from '../../storage/stores/currentTexts'
import { errorText } from '../../utils/errorText'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { readableAddress } from '../webDav/joinWebDavUrl'
import { runVaultWriteTest } from '../webDav/writeTest'
import { noteWriteGuard } from '../writeGuard'
import { describeFolderChange } from './describeFolderChange'
import { countOutOfReach } from './filesOfBefore'
import { folderSwitchQuestion } from './folderSwitchQuestion'
import { agreesToLeaveDemo } from './leaveDemo'
import { holdsWrittenJobs, lookIntoFolder } from './lookIntoFolder'
import { isNamedAsBefore, readMovedNote } from './recognizeFolder'

export type FolderChoice = {
  path: string
  /** The shared folder that was used until now. */
  before: string | null
  /** The user has seen what lies there, and has said that he wants it. */
  isWanted?: boolean
  /** Devices that work with it too. */
  others?: readonly string[]
}

/**
 * - `use`: nothing of this device is missing there
 * - `fill`: what is stored here and what lies there belong together
 * - `move`: the files of the folder before come along
 * - `discard`: what is stored here gives way to what lies there
 * - `leaveDemo`: so does a demo business, of which nothing is left
 */
export type FolderPlan = 'use' | 'fill' | 'move' | 'discard' | 'leaveDemo'

/** Says why a folder can't be used, and lets the user decide on one that is less safe. */
export async function acceptsWriting(path: string) {
  const texts = currentTexts()
  const test = await runVaultWriteTest()
  if (!test.passed) {
    showAlert(texts.webdavProbeWriteFail)
    return false
  }
  await noteWriteGuard(path, test.guard)
  return (
    test.guard === 'guarded' ||
    showConfirm({
      title: texts.folderUnguardedTitle,
      message: texts.folderUnguardedMessage,
      variant: 'warning',
      confirmLabel: texts.folderUnguardedConfirm,
      cancelLabel: texts.vaultExistingCancel,
    })
  )
}

async function agreesToDiscard({ path, before }: FolderChoice, [jobs = 0, invoices = 0]: number[]) {
  const texts = currentTexts()
  const missing = await countWaitingFiles()
  if (missing > 0) {
    // They would exist nowhere else.
    showAlert(fillPlaceholders(texts.folderBeforeIncomplete, { n: missing, old: before ?? '' }))
    return false
  }
  return folderSwitchQuestion.ask({
    title: texts.workFolderDiscardTitle,
    message: fillPlaceholders(texts.workFolderDiscardBody, {
      localEstimates: writeCount(texts, 'arrivedJobs', jobs),
      localInvoices: writeCount(texts, 'arrivedInvoices', invoices),
      old: before ?? '',
      new: readableAddress(path),
    }),
    confirmLabel: texts.workFolderDiscardConfirm,
    phrase: texts.backupClearAllPhrase,
  })
}

const agreesToAdopt = (path: string) => {
  const texts = currentTexts()
  return showConfirm({
    title: texts.workFolderAdoptTitle,
    message: fillPlaceholders(texts.workFolderAdoptBody, { new: readableAddress(path) }),
    variant: 'info',
    confirmLabel: texts.workFolderAdoptConfirm,
    cancelLabel: texts.vaultRelocateCancel,
  })
}

/** Photos that were added since a copy of the folder was made stand only in the old one. */
async function agreesToLack({ before }: FolderChoice) {
  const missing = before ? await countOutOfReach(before) : 0
  if (missing === 0) return true
  const texts = currentTexts()
  return showConfirm({
    title: texts.folderBeforeAwayTitle,
    message: writeCount(texts, 'folderFilesOfBefore', missing, { old: before ?? '' }),
    variant: 'warning',
    confirmLabel: texts.folderBeforeAwayConfirm,
    cancelLabel: texts.folderBeforeAwayCancel,
  })
}

/** Linked by mistake, the records of two businesses are mixed for good. */
const agreesToLink = (isExchanged: boolean) => {
  const texts = currentTexts()
  return showConfirm({
    title: texts.vaultExistingTitle,
    message: [...(isExchanged ? [texts.folderExchanged] : []), texts.vaultExistingMessage].join(
      '\n\n',
    ),
    variant: isExchanged ? 'warning' : 'info',
    confirmLabel: texts.vaultExistingConfirm,
    cancelLabel: texts.vaultExistingCancel,
  })
}

const agreesToMove = ({ path, before, others = [] }: FolderChoice) => {
  const texts = currentTexts()
  const names = others.join(', ')
  return showConfirm({
    title: texts.vaultRelocateTitle,
    message: [
      ...(names ? [fillPlaceholders(texts.vaultRelocateOthers, { names })] : []),
      fillPlaceholders(texts.vaultRelocateMessage, {
        old: before ?? '',
        new: readableAddress(path),
      }),
    ].join('\n\n'),
    variant: names ? 'warning' : 'info',
    confirmLabel: texts.vaultRelocateConfirm,
    cancelLabel: texts.vaultRelocateCancel,
  })
}

/** The others have moved to another place, and whoever stays here gives out the same numbers as they. */
async function agreesToStayBehind() {
  if (!(await readMovedNote())) return true
  const texts = currentTexts()
  const { what, hint } = await describeFolderChange('moved', texts)
  return showConfirm({
    title: texts.folderLeftTitle,
    message: [what, hint, texts.folderLeftRisk].join('\n\n'),
    variant: 'warning',
    confirmLabel: texts.folderUnguardedConfirm,
    cancelLabel: texts.vaultExistingCancel,
  })
}

/** Asks what is to happen with the folder that was chosen. Nothing when it isn't to be used. */
export async function decideOnFolder(choice: FolderChoice): Promise<FolderPlan | undefined> {
  const { path } = choice
  try {
    const { holdsData, isOfDemo, ...found } = await lookIntoFolder()
    const isKnown = found.isKnown || (await isNamedAsBefore())
    // The folder of somebody else, in the place of the one that was used.
    const isExchanged = path === choice.before && holdsData && (await holdsWrittenJobs()) === false
    const before = isExchanged ? null : choice.before
    const isDemoHere = await isDemo()
    if (isOfDemo && !isDemoHere && (await hasRecords())) {
      showAlert(currentTexts().demoFolderNotJoined)
      return undefined
    }
    // Whatever moves back here comes whole.
    const isMoving = before !== null && path !== before && !holdsData
    if (!isMoving && !(await agreesToStayBehind())) return undefined
    if (!(await acceptsWriting(path))) return undefined
    // Whoever chooses it again on a computer wants it repaired; a phone was only connected anew.
    if (path === before) return isDesktopHost() ? 'fill' : 'use'
    if (isDemoHere && holdsData && !(isKnown && isOfDemo)) {
      return (await agreesToLeaveDemo()) ? 'leaveDemo' : undefined
    }
    // What was saved while another folder was in use is missing there.
    if (isKnown) return (await agreesToLack(choice)) ? 'fill' : undefined
    const counts = await Promise.all([db.estimates.count(), db.invoices.count()])
    const isAnythingStored = counts.some((count) => count > 0)
    if (!holdsData) {
      if (!before || !isDesktopHost()) return 'fill'
      return (await agreesToMove(choice)) ? 'move' : undefined
    }
    if (!isAnythingStored) {
      return choice.isWanted || (await agreesToAdopt(path)) ? 'use' : undefined
    }
    if (!before) return (await agreesToLink(isExchanged)) ? 'fill' : undefined
    return (await agreesToDiscard(choice, counts)) ? 'discard' : undefined
  } catch (failure) {
    showAlert(`${currentTexts().peerPresenceUnreachable}\n\n${errorText(failure)}`)
    return undefined
  }
}
