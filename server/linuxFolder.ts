import { execFile } from 'node:child_process'
import { homedir } from 'node:os'
import { join } from 'node:path'
import { promisify } from 'node:util'

const run = promisify(execFile)

/** Such folders have names in the user's language. */
export async function findLinuxFolder(name: 'DESKTOP' | 'DOCUMENTS' | 'DOWNLOAD', usual: string) {
  const { stdout } = await run('xdg-user-dir', [name]).catch(() => ({ stdout: '' }))
  const folder = stdout.trim()
  // Who has none is told his home folder.
  return folder && folder !== homedir() ? folder : join(homedir(), usual)
}
