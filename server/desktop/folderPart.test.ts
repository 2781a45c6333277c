import { execFileSync } from 'node:child_process'
import { randomUUID } from 'node:crypto'
import { existsSync } from 'node:fs'
import { cp, readdir, readFile, rm, stat, symlink, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { expect, onTestFinished, test, vi } from 'vitest'
import { temporaryFolder } from '../testing/temporaryFolder'
import { createFolderPart } from './folderPart'
import { openWorkFolderChoice } from './workFolderChoice'

async function openHost(picked: string[], profiles?: string, name = 'default') {
  const choice = await openWorkFolderChoice(join(profiles ?? (await temporaryFolder()), name))
  const shown: string[] = []
  const fs = createFolderPart(choice, {
    pickFolder: async () => picked.shift() ?? '',
    showFolder: async (path) => void shown.push(path),
  })
  await fs.pickDirectory()
  return { fs, choice, shown }
}

const list = async (folder: string) => (await readdir(folder, { recursive: true })).sort()

test('only folders that the user picked can become the work folder', async () => {
  const [first, second] = [await temporaryFolder(), await temporaryFolder()]
  const { fs } = await openHost([first, second])
  expect((await fs.setStoredPath({ path: second })).status).toBe(400)
  expect((await fs.setStoredPath({ path: '/' })).status).toBe(400)
  expect((await fs.moveVaultContents({ oldPath: first, newPath: '/tmp' })).status).toBe(400)
  await fs.pickDirectory()
  expect((await fs.setStoredPath({ path: first })).body).toEqual({ success: true })
  expect((await fs.queryState()).body).toEqual({ state: 'granted', path: first })
  expect((await fs.pickDirectory()).body).toEqual({ success: false, path: '' })
  expect((await fs.getStoredPath()).body.path).toBe(first)
})

test('a folder that is, holds or lies in the one of another business is refused', async () => {
  const [profiles, own] = [await temporaryFolder(), await temporaryFolder()]
  const folder = await temporaryFolder({ 'Garage A/2026/x': '' })
  const taken = join(folder, 'Garage A')
  const link = join(own, 'link')
  await symlink(taken, link)
  const refused = [taken, folder, join(taken, '2026'), link]
  const { fs } = await openHost([own, taken, ...refused, `${taken} 2`], profiles)
  expect((await fs.pickDirectory()).body.path).toBe(taken)
  await fs.setStoredPath({ path: own })

  await openHost([taken], profiles, 'garage-a')
  for (const path of refused) {
    const { status, body } = await fs.pickDirectory()
    expect([path, status, body.code]).toEqual([path, 409, 'FOLDER_OF_OTHER_COMPANY'])
  }
  const replies = [
    fs.setStoredPath({ path: taken }),
    fs.moveVaultContents({ oldPath: own, newPath: taken }),
  ]
  expect((await Promise.all(replies)).map(({ status }) => status)).toEqual([409, 409])
  expect((await fs.getStoredPath()).body.path).toBe(own)
  expect((await fs.pickDirectory()).body.success).toBe(true)
})

test('a folder that is gone is neither empty nor made anew', async () => {
  const folder = await temporaryFolder({ 'a/b': 'x' })
  const { fs } = await openHost([folder])
  await rm(folder, { recursive: true })
  expect((await fs.queryState()).body.state).toBe('denied')
  expect((await fs.listVaultDir({ recursive: true })).body).toMatchObject({
    entries: [],
    partialFailureCount: 1,
  })
  const write = { relativePath: 'a/b', content: 'x', encoding: 'text' } as const
  const replies = [fs.readVaultFile(write), fs.writeVaultFile(write), fs.removeVaultPath(write)]
  expect((await Promise.all(replies)).map(({ status }) => status)).toEqual([500, 500, 500])
  await fs.clearStoredPath()
  const folderPath = { year: '2025', firma: 'a' }
  const files = [{ filename: 'b', content: 'x', encoding: 'text' as const }]
  for (const reply of [fs.writeVaultFile(write), fs.saveFiles({ folderPath, files })]) {
    expect(await reply).toMatchObject({
      status: 400,
      body: { error: expect.stringContaining('Vault-Ordner') },
    })
  }
})

test('where a drive is missing, its empty place is not taken for the work folder', async () => {
  const [profiles, folder] = [await temporaryFolder(), await temporaryFolder({ 'a/b': 'x' })]
  const { fs } = await openHost([folder], profiles)
  await fs.pickDirectory()
  const file = join(profiles, 'default', 'host.json')
  await writeFile(
    file,
    JSON.stringify({ ...JSON.parse(await readFile(file, 'utf8')), mountPoint: folder }),
  )
  const { fs: later } = await openHost([], profiles)
  expect((await later.queryState()).body.state).toBe('denied')
  expect((await later.readVaultFile({ relativePath: 'a/b' })).status).toBe(500)
  expect((await later.listVaultDir({})).body.entries ?? []).toEqual([])
})

test('links lead nowhere out of the work folder', async () => {
  const outside = await temporaryFolder({ secret: 'secret' })
  const folder = await temporaryFolder({ 'inside/file': 'x' })
  await symlink(outside, join(folder, 'folder'))
  await symlink(join(outside, 'secret'), join(folder, 'file'))
  await symlink(join(outside, 'new'), join(folder, 'dead'))
  const { fs } = await openHost([folder])
  const content = { content: 'x', encoding: 'text', line: 'x' } as const
  for (const relativePath of ['folder/secret', 'file', 'dead', 'folder/new/deep']) {
    const replies = await Promise.all([
      fs.readVaultFile({ relativePath }),
      fs.writeVaultFile({ relativePath, ...content }),
      fs.appendVaultFile({ relativePath, ...content }),
      fs.removeVaultPath({ relativePath }),
      fs.renameVaultPath({ oldPath: 'inside/file', newPath: relativePath }),
    ])
    expect(replies.map(({ status }) => status)).toEqual([400, 400, 400, 400, 400])
  }
  expect(await list(outside)).toEqual(['secret'])
  const { entries, partialFailureCount } = (await fs.listVaultDir({ recursive: true })).body
  expect(entries?.map((entry) => entry.relativePath)).toEqual(['inside', 'inside/file'])
  expect(partialFailureCount).toBe(3)
})

test.skipIf(process.platform === 'win32')('a pipe in the work folder holds nobody up', async () => {
  const folder = await temporaryFolder()
  execFileSync('mkfifo', [join(folder, 'pipe')])
  const { fs } = await openHost([folder])
  const request = { relativePath: 'pipe', line: 'x' }
  const replies = [await fs.readVaultFile(request), await fs.appendVaultFile(request)]
  expect(replies.map(({ status }) => status)).toEqual([400, 400])
  expect((await fs.listVaultDir({})).body.entries).toMatchObject([{ isFile: false, isDir: false }])
})

test('what a killed write has left goes after a day', async () => {
  const partial = `.${randomUUID()}.partial`
  const folder = await temporaryFolder({ [`2025/${partial}`]: 'x', '2025/.note': '' })
  const { fs } = await openHost([folder])
  const listed = async () => (await fs.listVaultDir({ relativePath: '2025' })).body.entries
  expect(await listed()).toHaveLength(1)
  await setTimeout(50)
  expect(await list(folder)).toHaveLength(3)
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 25 * 60 * 60 * 1000)
  onTestFinished(() => void vi.restoreAllMocks())
  expect(await listed()).toHaveLength(1)
  await vi.waitFor(async () => expect(await list(folder)).toEqual(['2025', '2025/.note']))
})

test('shows the folder of a job, and says when there is none', async () => {
  const folder = await temporaryFolder({ '2025/Garage-1/KV-1/a': '' })
  const { fs, shown } = await openHost([folder])
  const folderPath = { year: '2025', firma: 'Garage/1', jobFolder: 'KV-1' }
  expect((await fs.revealJobFolder({ folderPath })).body).toEqual({ success: true })
  expect(shown).toEqual([join(folder, '2025/Garage-1/KV-1')])
  const missing = await fs.revealJobFolder({ folderPath: { ...folderPath, year: '2024' } })
  expect(missing.body).toMatchObject({ success: false, code: 'NOT_FOUND' })
})

const OTHER_DRIVE = '/dev/shm'
const DRIVES = existsSync(OTHER_DRIVE) ? [tmpdir(), OTHER_DRIVE] : [tmpdir()]

test.each(DRIVES)('moves a work folder into an empty one in %s', async (drive) => {
  const oldPath = await temporaryFolder({
    '2025/a/b': 'b',
    '_index/heartbeat.json': 'old',
    '_index/settings.json': 's',
    '_devices/x.json': 'old',
  })
  const presence = { '_index/heartbeat.json': 'new', '_devices/x.json': 'new', '.hidden': '' }
  const newPath = await temporaryFolder(presence, drive)
  const { fs } = await openHost([oldPath, newPath])
  await fs.pickDirectory()
  expect((await fs.moveVaultContents({ oldPath, newPath })).body).toEqual({
    success: true,
    moved: 3,
    failed: 0,
    errors: [],
  })
  expect(await list(oldPath)).toEqual([])
  expect(await readFile(join(newPath, '_index/settings.json'), 'utf8')).toBe('s')
  expect(await readFile(join(newPath, '2025/a/b'), 'utf8')).toBe('b')
  expect(await readFile(join(newPath, '_devices/x.json'), 'utf8')).toBe('new')
})

test.skipIf(DRIVES.length < 2)(
  'whoever looks into a folder on its way finds where it goes',
  async () => {
    const photos = Array.from({ length: 200 }, (_, number) => [`2025/${number}.jpg`, 'photo'])
    const files = { ...Object.fromEntries(photos), '_index/folder.json': 'id' }
    const oldPath = await temporaryFolder(files)
    const newPath = await temporaryFolder({}, OTHER_DRIVE)
    const { fs } = await openHost([oldPath, newPath])
    await fs.pickDirectory()
    await fs.moveVaultContents({ oldPath, newPath, note: 'there' })
    const changedAt = async (path: string) => (await stat(path)).ctimeMs
    const noted = await changedAt(join(oldPath, '_moved.json'))
    const known = await changedAt(join(newPath, '_index/folder.json'))
    const last = await changedAt(join(newPath, '2025'))
    expect([noted < last, known < last]).toEqual([true, true])
  },
)

test('a copy of the folder gets what was added since, and the old one keeps it', async () => {
  const old = { '2026/a/Fotos/1.jpg': 'one', '2026/a/Fotos/2.jpg': 'two', '2026/b.pdf': 'older' }
  const oldPath = await temporaryFolder(old)
  const newPath = await temporaryFolder({ '2026/a/Fotos/1.jpg': 'one', '2026/b.pdf': 'newer' })
  const { fs } = await openHost([oldPath, newPath])
  await fs.pickDirectory()
  const files = [...Object.keys(old), 'gone.jpg'].map((path) => ['elsewhere.jpg', path])
  const request = { oldPath, files }
  const answer = { status: 200, body: { missing: ['elsewhere.jpg'], isReached: true } }
  expect(await fs.copyMissingFiles({ ...request, isTrial: true })).toEqual(answer)
  expect(existsSync(join(newPath, '2026/a/Fotos/2.jpg'))).toBe(false)
  expect(await fs.copyMissingFiles(request)).toEqual(answer)
  expect(await readFile(join(newPath, '2026/a/Fotos/2.jpg'), 'utf8')).toBe('two')
  expect(await readFile(join(newPath, '2026/b.pdf'), 'utf8')).toBe('newer')
  expect(existsSync(join(oldPath, '2026/a/Fotos/2.jpg'))).toBe(true)

  await rm(oldPath, { recursive: true })
  await rm(join(newPath, '2026/a'), { recursive: true })
  const { missing, isReached } = (await fs.copyMissingFiles({ ...request, isTrial: true })).body
  expect([missing?.length, isReached]).toEqual([3, false])
  expect((await fs.copyMissingFiles({ oldPath: '/etc', files: [['passwd']] })).status).toBe(400)
})

test.each(DRIVES)('what is saved during a move to %s joins what is moved', async (drive) => {
  const photos = Array.from({ length: 200 }, (_, index) => [`2025/a/${index}.jpg`, 'x'])
  const oldPath = await temporaryFolder({ ...Object.fromEntries(photos), '2025/.note': 'old' })
  const newPath = await temporaryFolder({ '2025/.note': 'new' }, drive)
  const { fs } = await openHost([oldPath, newPath])
  await fs.pickDirectory()
  const moving = fs.moveVaultContents({ oldPath, newPath })
  const saved = { relativePath: '2025/a/_record.json', content: 'x', encoding: 'text' } as const
  await fs.writeVaultFile(saved)
  // Neither folder is whole, so the new one holds.
  expect((await moving).body).toMatchObject({ moved: 1, failed: 1 })
  expect(await list(oldPath)).toEqual(['2025', '2025/.note'])
  expect(await readdir(join(newPath, '2025/a'))).toHaveLength(201)
  expect(await readFile(join(newPath, '2025/.note'), 'utf8')).toBe('new')
})

test.each(DRIVES)('a move to %s that was cut off goes on where it stopped', async (drive) => {
  const oldPath = await temporaryFolder({ '2025/a/photo': 'x', '2025/b/photo': 'y', note: 'z' })
  const newPath = await temporaryFolder({ '2024/c/photo': 'moved before' }, drive)
  // Copied, and then the power failed.
  await cp(join(oldPath, '2025/a'), join(newPath, '2025/a'), {
    recursive: true,
    preserveTimestamps: true,
  })
  const { fs } = await openHost([oldPath, newPath])
  await fs.pickDirectory()
  expect((await fs.moveVaultContents({ oldPath, newPath })).body.code).toBe('TARGET_NOT_EMPTY')
  const resumed = await fs.moveVaultContents({ oldPath, newPath, isResumed: true })
  expect(resumed.body).toMatchObject({ success: true, failed: 0 })
  expect(await list(oldPath)).toEqual([])
  expect(await readFile(join(newPath, '2025/b/photo'), 'utf8')).toBe('y')
  expect(await readFile(join(newPath, '2024/c/photo'), 'utf8')).toBe('moved before')
})

test('moves nothing where data would mix or the folder would hold itself', async () => {
  const oldPath = await temporaryFolder({ 'sub/.keep': '', '2025/a': 'old' })
  const newPath = await temporaryFolder({ '2025/a': 'other' })
  const inner = join(oldPath, 'sub')
  const { fs } = await openHost([oldPath, newPath, inner])
  await fs.pickDirectory()
  await fs.pickDirectory()
  const move = async (target: string) =>
    (await fs.moveVaultContents({ oldPath, newPath: target })).body
  expect(await move(oldPath)).toMatchObject({ success: false, code: 'SAME_PATH' })
  expect(await move(newPath)).toMatchObject({ success: false, code: 'TARGET_NOT_EMPTY' })
  expect(await move(inner)).toMatchObject({ code: 'TARGET_WITHIN', moved: 0, failed: 0 })
  expect(await readFile(join(oldPath, '2025/a'), 'utf8')).toBe('old')
})
