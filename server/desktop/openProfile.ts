import { mkdir } from 'node:fs/promises'
import { join } from 'node:path'
import { createCredentials } from './credentials'
import { createHostLog } from './hostLog'
import { createKeyring } from './keyring'
import { openWorkFolderChoice } from './workFolderChoice'

/** What this machine keeps for the application beside the data of the page. */
export async function openProfile(folder: string, headless: boolean) {
  await mkdir(folder, { recursive: true, mode: 0o700 })
  const log = createHostLog(join(folder, 'host.log'))
  const warnOfPlainFile = () =>
    void log.append({
      level: 'WARN',
      prefix: '[credentials]',
      message: 'No keyring answers: the passwords are kept in a file of this user',
    })
  return {
    folder,
    log,
    choice: await openWorkFolderChoice(folder),
    credentials: createCredentials(
      join(folder, 'credentials.json'),
      // It may ask for its own password, which nobody could answer.
      headless ? undefined : createKeyring(folder),
      warnOfPlainFile,
    ),
  }
}

export type Profile = Awaited<ReturnType<typeof openProfile>>
