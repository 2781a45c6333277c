import { createHash } from 'node:crypto'
import { once } from 'node:events'
import { accessSync, constants } from 'node:fs'
import { mkdir, rm, stat } from 'node:fs/promises'
import { connect, createServer } from 'node:net'
import { join } from 'node:path'
import { text } from 'node:stream/consumers'
import { wait } from '../../src/utils/wait'
import { hasCode } from '../hasCode'

const REMOVAL = { recursive: true, force: true }

/** After a change of the user it may be somebody else's, or none. */
function runtimeFolder() {
  const folder = process.env.XDG_RUNTIME_DIR
  try {
    if (folder) accessSync(folder, constants.W_OK)
    return folder
  } catch {
    return undefined
  }
}

/** In a folder that only this user can enter. The path has to be short: about 100 letters count. */
function socketPath(profileFolder: string) {
  const name = `zelvano-${createHash('sha256').update(profileFolder).digest('hex').slice(0, 16)}`
  if (process.platform === 'win32') return `\\\\.\\pipe\\${name}`
  const folder = runtimeFolder()
  return folder ? join(folder, name) : join(profileFolder, 'host.sock')
}

/** Hands the files to the host that already runs for this profile; false when there is none. */
export function handOver(profileFolder: string, files: string[]) {
  return new Promise<boolean>((resolve, reject) => {
    const socket = connect(socketPath(profileFolder), () => socket.end(JSON.stringify(files)))
    socket.on('close', (hadError) => resolve(!hadError))
    socket.on('error', (error) => {
      // The last two come from a host that ends just now.
      if (!hasCode(error, 'ENOENT', 'ECONNREFUSED', 'ECONNRESET', 'EPIPE')) reject(error)
    })
  })
}

/** A start that was killed in its turn leaves its mark behind. */
const LONGEST_TURN_MS = 5_000

const isMade = (mark: string) =>
  mkdir(mark).then(
    () => true,
    (error: unknown) => {
      if (hasCode(error, 'EEXIST')) return false
      throw error
    },
  )

async function isLeft(mark: string) {
  const status = await stat(mark).catch(() => null)
  return status !== null && Math.abs(Date.now() - status.mtimeMs) > LONGEST_TURN_MS
}

/** Of several starts only one at a time may look for a host and take its place. */
async function inTurn<Result>(mark: string, work: () => Promise<Result>): Promise<Result> {
  while (!(await isMade(mark))) {
    if (await isLeft(mark)) {
      // One at a time here too: the second would remove the new mark of the first.
      await inTurn(`${mark}-left`, async () => {
        if (await isLeft(mark)) await rm(mark, REMOVAL)
      })
    } else await wait(20)
  }
  try {
    return await work()
  } finally {
    await rm(mark, REMOVAL)
  }
}

/**
 * Two hosts on one profile would write the same files: null when there is one, which then has got
 * the files of this start.
 */
export function becomeOnlyHost(
  profileFolder: string,
  files: string[],
  onFiles: (files: string[]) => void,
) {
  const path = socketPath(profileFolder)
  const server = createServer({ allowHalfOpen: true }, (socket) => {
    text(socket)
      .then((received) => onFiles(JSON.parse(received)))
      .catch(() => {})
      .finally(() => socket.end())
  })
  return inTurn(join(profileFolder, 'starting'), async () => {
    if (await handOver(profileFolder, files)) return null
    // Left by a crash: whoever holds it alive has answered.
    if (process.platform !== 'win32') await rm(path, REMOVAL)
    await once(server.listen(path), 'listening')
    return server
  })
}
