import { replyWith } from '../../src/host/refusal'
import { createCompaniesPart, type Program } from '../companies/companiesPart'
import type { PhonePart } from '../phone/phonePart'
import { HANDLERS } from '../routes/mountRoutes'
import type { BackupPart } from './backupPart'
import type { Operations } from './bridgeRoutes'
import type { BridgeSetup } from './bridgeScript'
import { pickFolder } from './folderDialog'
import { createFolderPart } from './folderPart'
import type { HostEvents } from './hostEvents'
import type { LogLine } from './hostLog'
import type { Profile } from './openProfile'
import { createSecretsPart } from './secretsPart'
import { showFolder } from './showFolder'

/** The page stands still while it waits; later it asks again for what it lacks. */
const tooLate = () =>
  new Promise<never>((_, reject) => {
    setTimeout(reject, 3000, new Error('The keyring does not answer')).unref()
  })

/** What the page may call. The part `page` is for the bridge itself. */
export const bridgeOperations = (
  { folder, log, choice, credentials }: Profile,
  events: HostEvents,
  program: Program,
  phone: PhonePart,
  backups: BackupPart,
  startOver: () => void,
): Operations => ({
  host: {
    ...HANDLERS,
    startOver() {
      startOver()
      return { status: 200, body: {} }
    },
  },
  fs: { ...createFolderPart(choice, { pickFolder, showFolder }) },
  backup: { ...backups.operations },
  cred: createSecretsPart(credentials),
  companion: phone.operations,
  profiles: { ...createCompaniesPart(folder, program) },
  logging: {
    append: (line: LogLine) => replyWith(() => log.append(line), 'append fehlgeschlagen'),
    tail: () => replyWith(async () => ({ text: await log.tail() }), 'tail fehlgeschlagen'),
  },
  page: {
    /** Each page begins with it, and knows nothing of what was under way in the one before. */
    readCredentials() {
      phone.leave()
      void backups.leave()
      return replyWith(() => Promise.race([credentials.all(), tooLate()]), '')
    },
    openEvents: events.open,
    wantEvents: (kind: string) => ({ status: 200, body: events.want(kind) }),
    takeBytes: (id: number) => ({ status: 200, body: events.takeBytes(id) ?? new Uint8Array() }),
  },
})

/** What the page can listen to. */
export const BRIDGE_EVENTS = {
  file: ['onSubJobOpen', 'onSubJobOpenError'],
  email: ['onEvent'],
  companion: ['onEvent'],
}

export const operationNames = ({ page, ...parts }: Operations): BridgeSetup['operations'] =>
  Object.fromEntries(Object.entries(parts).map(([part, all]) => [part, Object.keys(all)]))
