import { type ChildProcess, spawn } from 'node:child_process'
import { homedir } from 'node:os'
import { text } from 'node:stream/consumers'
import { hasCode } from '../hasCode'

const WINDOWS_DIALOG = `
[Console]::OutputEncoding = [Text.Encoding]::UTF8
Add-Type -AssemblyName System.Windows.Forms
$dialog = New-Object System.Windows.Forms.FolderBrowserDialog
if ($dialog.ShowDialog() -eq 'OK') { $dialog.SelectedPath }`

/** Programs that show a folder dialog and print what was chosen, the first installed one counts. */
const dialogsFor = (title: string): { [platform: string]: string[][] } => ({
  win32: [['powershell', '-NoProfile', '-STA', '-Command', WINDOWS_DIALOG]],
  darwin: [['osascript', '-e', `POSIX path of (choose folder with prompt "${title}")`]],
  linux: [
    ['zenity', '--file-selection', '--directory', `--title=${title}`, `--filename=${homedir()}/`],
    ['kdialog', '--title', title, '--getexistingdirectory', homedir()],
  ],
})

let openDialog: ChildProcess | undefined

/** The same as when the user cancels. */
export const closeFolderDialog = () => openDialog?.kill()

async function ask([command = '', ...args]: string[]) {
  const dialog = spawn(command, args, { stdio: ['ignore', 'pipe', 'ignore'] })
  openDialog = dialog
  const started = new Promise((resolve, reject) => {
    dialog.on('spawn', resolve)
    dialog.on('error', reject)
  })
  await started
  return (await text(dialog.stdout)).replace(/\r?\n$/, '')
}

/** The chosen folder, or the empty text when the user cancelled. */
export async function pickFolder(title: string) {
  for (const dialog of dialogsFor(title)[process.platform] ?? []) {
    try {
      return await ask(dialog)
    } catch (error) {
      if (!hasCode(error, 'ENOENT')) throw error
    }
  }
  throw new Error('Kein Programm für die Ordnerauswahl gefunden. Bitte «zenity» installieren.')
}
