import { constants } from 'node:fs'
import { access, stat } from 'node:fs/promises'
import { resolve } from 'node:path'
import { Refusal, replyWith } from '../../src/host/refusal'
import { withCheckedPaths } from '../../src/host/workFolder/checkedVaultFs'
import { jobFolderOperations } from '../../src/host/workFolder/jobFolderOperations'
import { folderPathToSafeRelative } from '../../src/host/workFolder/pathSegments'
import type { VaultFs } from '../../src/host/workFolder/vaultFs'
import { host as german } from '../../src/locales/de/host'
import { appendVaultFile, readVaultFile, writeVaultFile } from '../folder/files'
import { listVaultDir } from '../folder/listVaultDir'
import {
  copyMissingFiles,
  moveVaultContents,
  removeVaultPath,
  renameVaultPath,
} from '../folder/moving'
import { resolveInside } from '../folder/resolveInside'
import type { WorkFolderChoice } from './workFolderChoice'

interface Dialogs {
  /** Answers the empty text when the user cancels. */
  pickFolder: (title: string) => Promise<string>
  showFolder: (path: string) => Promise<void>
}

type ChoiceOperations = Pick<
  VaultFs,
  'pickDirectory' | 'getStoredPath' | 'setStoredPath' | 'clearStoredPath' | 'queryState'
>

const isUsable = (choice: WorkFolderChoice, folder: string) =>
  access(folder, constants.R_OK | constants.W_OK).then(
    async () => !(await choice.isDriveMissing(folder)),
    () => false,
  )

/** The page may name only folders that the user picked in a dialog of this host. */
function pickedByUser(choice: WorkFolderChoice, path: string | undefined, missing: string) {
  if (!path) throw new Refusal(400, missing)
  if (!choice.isPicked(path)) throw new Refusal(400, 'Dieser Ordner wurde nie ausgewählt')
  return path
}

function choiceOperations(
  choice: WorkFolderChoice,
  pickFolder: Dialogs['pickFolder'],
): ChoiceOperations {
  const use = (path: string | null) => choice.use(path).then(() => ({ success: true }))
  return {
    pickDirectory: () =>
      replyWith(async () => {
        const picked = await pickFolder('Arbeitsordner wählen')
        if (!picked) return { success: false, path: '' }
        const path = resolve(picked)
        await choice.pick(path)
        return { success: true, path }
      }, 'Ordnerauswahl fehlgeschlagen'),
    getStoredPath: async () => ({ status: 200, body: { path: choice.current() } }),
    setStoredPath: ({ path }) =>
      replyWith(
        async () => use(pickedByUser(choice, path, 'path fehlt')),
        'setStoredPath fehlgeschlagen',
      ),
    clearStoredPath: () => replyWith(() => use(null), 'clearStoredPath fehlgeschlagen'),
    async queryState() {
      const path = choice.current()
      if (!path) return { status: 200, body: { state: 'none', path } }
      return {
        status: 200,
        body: { state: (await isUsable(choice, path)) ? 'granted' : 'denied', path },
      }
    },
  }
}

/** The operations on the work folder that the page finds in the part `fs` of the bridge. */
export function createFolderPart(
  choice: WorkFolderChoice,
  { pickFolder, showFolder }: Dialogs,
): VaultFs {
  const inWorkFolder =
    <Request, Body extends object>(operation: (root: string, request: Request) => Promise<Body>) =>
    (request: Request) =>
      replyWith(
        async () => operation(await choice.reachable(), request),
        `${operation.name} fehlgeschlagen`,
      )

  const files = {
    readVaultFile: inWorkFolder(readVaultFile),
    writeVaultFile: inWorkFolder(writeVaultFile),
    appendVaultFile: inWorkFolder(appendVaultFile),
    listVaultDir: inWorkFolder(listVaultDir),
    renameVaultPath: inWorkFolder(renameVaultPath),
    removeVaultPath: inWorkFolder(removeVaultPath),
  }
  const existsAt = async (relativePath: string) =>
    stat(await resolveInside(choice.current() ?? '', relativePath)).then(
      () => true,
      () => false,
    )

  return withCheckedPaths({
    ...choiceOperations(choice, pickFolder),
    ...files,
    ...jobFolderOperations({ ...files, exists: existsAt }),
    revealJobFolder: inWorkFolder(async function revealJobFolder(root, { folderPath }) {
      const folder = await resolveInside(root, folderPathToSafeRelative(folderPath))
      const isFolder = await stat(folder).then(
        (entry) => entry.isDirectory(),
        () => false,
      )
      if (!isFolder) return { success: false, error: german.hostFolderMissing, code: 'NOT_FOUND' }
      await showFolder(folder)
      return { success: true }
    }),
    copyMissingFiles: (request) =>
      replyWith(async () => {
        const source = pickedByUser(choice, request.oldPath, 'Pfade fehlen')
        return copyMissingFiles(await choice.reachable(), source, request)
      }, 'Kopieren fehlgeschlagen'),
    moveVaultContents: ({ oldPath, newPath, ...options }) =>
      replyWith(async () => {
        const source = pickedByUser(choice, oldPath, 'Pfade fehlen')
        const target = pickedByUser(choice, newPath, 'Pfade fehlen')
        await choice.refuseOccupied(target)
        return moveVaultContents(source, target, options)
      }, 'Verschieben fehlgeschlagen'),
  })
}
