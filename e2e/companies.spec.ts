import { execFile } from 'node:child_process'
import { readlink, stat } from 'node:fs/promises'
import { join } from 'node:path'
import { handOver } from '../server/desktop/singleHost'
import { test } from './openDesktop'
import { expect } from './test'

test('a second business opens in a window of its own and keeps out of the folder of the first', async ({
  folder,
  openDesktop,
}) => {
  test.slow()
  const workFolder = join(folder, 'Arbeitsordner')
  // Its starters belong into the home of the user.
  const { HOME, XDG_DATA_HOME } = process.env
  Object.assign(process.env, { HOME: folder, XDG_DATA_HOME: join(folder, 'data') })

  const { page } = await openDesktop()
  await page.getByRole('button', { name: 'Einstellungen', exact: true }).click()
  await page.getByRole('combobox', { name: 'Einstellung suchen' }).fill('neuen betriebs')
  await page.keyboard.press('Enter')
  const name = page.getByRole('textbox', { name: 'Name des neuen Betriebs' })
  await name.fill('Garage B')
  await name.press('Enter')
  const row = page.getByRole('listitem').filter({ hasText: 'garage-b' })
  const open = row.getByRole('button', { name: 'Öffnen' })
  await expect(open).toHaveAttribute('aria-busy', 'true')
  await expect(open).not.toHaveAttribute('aria-busy', { timeout: 60_000 })
  await expect(page.getByRole('alert')).toHaveCount(0)

  const profile = join(folder, 'profiles', 'garage-b')
  expect(await handOver(profile, [])).toBe(true)
  const starter = join(folder, 'data', 'applications', 'Zelvano garage-b.desktop')
  await stat(starter)

  const browser = (await readlink(join(profile, 'browser', 'SingletonLock'))).split('-').pop()
  process.kill(Number(browser))
  await expect.poll(() => handOver(profile, [])).toBe(false)
  const options = ['--headless', '--company', 'garage-b', '--work-folder', workFolder]
  const env = { ...process.env, ZELVANO_DATA: folder }
  const refused = await new Promise((resolve) => {
    execFile(process.execPath, ['dist/server/main.js', ...options], { env }, (_error, _out, said) =>
      resolve(said),
    )
  })
  expect(refused).toContain('gehört zu einem anderen Betrieb')

  await row.getByRole('button', { name: 'Trennen' }).click()
  await page.getByRole('alertdialog').getByRole('button', { name: 'Trennen' }).click()
  await expect(row).toHaveCount(0)
  await expect(stat(starter)).rejects.toThrow('ENOENT')
  await stat(join(profile, 'browser'))
  Object.assign(process.env, { HOME, XDG_DATA_HOME })
  if (XDG_DATA_HOME === undefined) delete process.env.XDG_DATA_HOME
})
