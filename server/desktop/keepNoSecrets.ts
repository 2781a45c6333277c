import { readFile, rm } from 'node:fs/promises'
import { join } from 'node:path'
import { isRecord } from '../../src/engine/values'
import { parseJsonOrNull } from '../../src/utils/json'
import { writeAtomically } from '../folder/writeAtomically'

/** What the browser would keep of the fields that are typed into. */
const REFUSED = {
  credentials_enable_service: false,
  profile: { password_manager_enabled: false },
  autofill: { profile_enabled: false, credit_card_enabled: false, payment_methods_enabled: false },
}

/**
 * The browser must not offer to save the mail password or the IBAN: it would lie there hardly encrypted, beside
 * the safe of this host. Passwords that it has saved before go. It must not be running: it writes at its end.
 */
export async function keepNoSecrets(browserFolder: string) {
  const folder = join(browserFolder, 'Default')
  const file = join(folder, 'Preferences')
  const text = await readFile(file, 'utf8').catch(() => '')
  const stored = parseJsonOrNull(text)
  const before = isRecord(stored) ? stored : {}
  const refused = Object.entries(REFUSED).map(([name, value]) => [
    name,
    isRecord(value) ? { ...(isRecord(before[name]) && before[name]), ...value } : value,
  ])
  const next = JSON.stringify({ ...before, ...Object.fromEntries(refused) })
  if (next !== text) await writeAtomically(file, next)
  for (const name of [
    'Login Data',
    'Login Data-journal',
    'Login Data For Account',
    'Login Data For Account-journal',
  ])
    await rm(join(folder, name), { force: true })
}
