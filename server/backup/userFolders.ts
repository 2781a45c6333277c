import { execFile } from 'node:child_process'
import { homedir } from 'node:os'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { findLinuxFolder } from '../linuxFolder'

const run = promisify(execFile)

export interface UserFolders {
  documents: string
  downloads: string
}

const WINDOWS_FOLDERS = `
[Console]::OutputEncoding = [Text.Encoding]::UTF8
[Environment]::GetFolderPath('MyDocuments')
(New-Object -ComObject Shell.Application).Namespace('shell:Downloads').Self.Path`

const usual = (name: string) => join(homedir(), name)

async function find(): Promise<UserFolders> {
  if (process.platform === 'linux') {
    const documents = await findLinuxFolder('DOCUMENTS', 'Documents')
    return { documents, downloads: await findLinuxFolder('DOWNLOAD', 'Downloads') }
  }
  const command = ['-NoProfile', '-STA', '-Command', WINDOWS_FOLDERS]
  const isWindows = process.platform === 'win32'
  const answer = isWindows ? await run('powershell', command).catch(() => null) : null
  const [documents = '', downloads = ''] = answer?.stdout.trim().split(/\r?\n/) ?? []
  return { documents: documents || usual('Documents'), downloads: downloads || usual('Downloads') }
}

let found: Promise<UserFolders> | undefined

/** Where this user keeps his own files. They can lie on another drive, or in a cloud. */
export function findUserFolders() {
  found ??= find()
  return found
}
