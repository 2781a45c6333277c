import { readdir, readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { expect, test } from 'vitest'
import { temporaryFolder } from '../testing/temporaryFolder'
import { keepNoSecrets } from './keepNoSecrets'

const readPreferences = async (browser: string) =>
  JSON.parse(await readFile(join(browser, 'Default', 'Preferences'), 'utf8'))

test('the browser offers to save neither passwords nor accounts, and loses the passwords that it has', async () => {
  const begun = await temporaryFolder()
  await keepNoSecrets(begun)
  expect(await readPreferences(begun)).toMatchObject({ credentials_enable_service: false })

  const before = { partition: { zoom: 2 }, profile: { name: 'a', password_manager_enabled: true } }
  const used = await temporaryFolder({
    'Default/Preferences': JSON.stringify(before),
    'Default/Login Data': 'geheim',
  })
  await keepNoSecrets(used)
  expect(await readPreferences(used)).toMatchObject({
    partition: { zoom: 2 },
    profile: { name: 'a', password_manager_enabled: false },
    autofill: { payment_methods_enabled: false },
  })
  expect(await readdir(join(used, 'Default'))).toEqual(['Preferences'])
})
