import { readdir } from 'node:fs/promises'
import { join } from 'node:path'
import { expect, test } from 'vitest'
import { temporaryFolder } from '../testing/temporaryFolder'
import { openCompanies } from './companies'

test('each name has a folder of its own, and an ended business comes back with its name', async () => {
  const folder = await temporaryFolder()
  const companies = openCompanies(join(folder, 'profiles'))
  const slugs = []
  for (const name of ['Garage Ä', 'Garage-Ä', ' garage  ä ', 'Default', 'CON', '修理', '../..']) {
    slugs.push((await companies.create(name)).slug)
  }
  expect(slugs).toEqual([
    'garage-a',
    'garage-a-2',
    'garage-a',
    'default-2',
    'con-2',
    'betrieb',
    'betrieb-2',
  ])
  expect(await readdir(folder)).toEqual(['profiles'])

  await companies.end(await companies.find('garage-a-2'))
  expect((await companies.list()).map(({ slug }) => slug)).not.toContain('garage-a-2')
  expect((await companies.create('Garage-Ä')).slug).toBe('garage-a-2')
  expect(await companies.list()).toHaveLength(6)
})

test('only businesses that were created have a folder', async () => {
  const folder = await temporaryFolder({ 'default/host.json': '{}' })
  const companies = openCompanies(folder)
  expect(await companies.folderOf('')).toBe(join(folder, 'default'))
  for (const slug of ['..', 'default', 'none', 'default/browser']) {
    await expect(companies.folderOf(slug)).rejects.toMatchObject({ status: 404 })
  }
  await expect(companies.create(' \n ')).rejects.toMatchObject({ status: 400 })
})
