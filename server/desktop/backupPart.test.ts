import { execFileSync } from 'node:child_process'
import { randomBytes } from 'node:crypto'
import { mkdir, readdir, rename, rm, symlink, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { expect, onTestFinished, test, vi } from 'vitest'
import { isSuccess } from '../../src/host/hostReply'
import { canReadZip, readZip } from '../testing/readZip'
import { smallDisk } from '../testing/smallDisk'
import { temporaryFolder } from '../testing/temporaryFolder'
import { createBackupPart } from './backupPart'
import { openWorkFolderChoice } from './workFolderChoice'

/** A business of its own on a computer, or one that shares it with another. */
async function openHost({ home = '', name = 'default' } = {}) {
  const folder = home || (await temporaryFolder({ 'work/2026/a.jpg': 'photo of a door' }))
  const profileFolder = join(folder, 'app', 'profiles', name)
  const workFolder = join(folder, name === 'default' ? 'work' : name)
  await mkdir(profileFolder, { recursive: true })
  await mkdir(workFolder, { recursive: true })
  const choice = await openWorkFolderChoice(profileFolder)
  await choice.pick(workFolder)
  const picked: string[] = []
  const shown: string[] = []
  const part = createBackupPart({
    profileFolder,
    choice,
    findUserFolders: async () => ({
      documents: join(folder, 'Dokumente'),
      downloads: join(folder, 'Downloads'),
    }),
    pickFolder: async () => picked.shift() ?? '',
    showFolder: async (path) => void shown.push(path),
  })
  onTestFinished(async () => void (await part.leave()))
  return { folder, choice, picked, shown, leave: part.leave, ...part.operations }
}

type Host = Awaited<ReturnType<typeof openHost>>
type Target = Parameters<Host['start']>[0]['target']

async function begin({ start, addFile }: Host, target: Target, outputName: string) {
  const { status, body } = await start({ target, outputName })
  if (!isSuccess({ status })) throw new Error(body.error)
  const { sessionId = '' } = body
  const archivePath = 'backup.json'
  await addFile({ sessionId, archivePath, content: '{"version":1}', encoding: 'text' })
  return sessionId
}

async function backUp(host: Host, target: Target, outputName: string, keepOlder = false) {
  const sessionId = await begin(host, target, outputName)
  return (await host.finish({ sessionId, keepOlder })).body
}

const list = (folder: string) => readdir(folder).then((names) => names.sort())

test.skipIf(!canReadZip)('other programs read what was written in pieces', async () => {
  const host = await openHost()
  const sessionId = await begin(host, 'vault', '2026-05-08--auto.zip')
  const table = { sessionId, archivePath: 'audit/activity_logs.json', encoding: 'text' } as const
  const rows = JSON.stringify(Array.from({ length: 9999 }, (_, id) => ({ id, name: 'Tür' })))
  await host.addFile({ ...table, content: rows.slice(0, 70_000), append: true, final: false })
  await host.addFile({ ...table, content: rows.slice(70_000), append: true, final: false })
  await host.addFile({ ...table, content: '', append: false, final: true })
  const photo = randomBytes(100_000)
  await host.addFile({
    sessionId,
    archivePath: 'photos/1/00_Tür links.jpg',
    content: photo.toString('base64'),
    encoding: 'base64',
  })
  const photos = [{ archivePath: 'photos/1/01_a.jpg', vaultRelativePath: '2026/a.jpg' }]
  expect((await host.addPhotosFromVault({ sessionId, photos })).body).toEqual({ missing: [false] })
  const { filePath = '', sizeBytes = 0 } = (await host.finish({ sessionId })).body
  expect(filePath).toBe(join(host.folder, 'work/_backups/2026-05-08--auto.zip'))
  expect(sizeBytes).toBeLessThan(photo.length + rows.length / 5)
  expect(await list(join(host.folder, 'work/_backups'))).toEqual(['2026-05-08--auto.zip'])
  expect(readZip(filePath)).toEqual({
    'backup.json': Buffer.from('{"version":1}'),
    'audit/activity_logs.json': Buffer.from(rows),
    'photos/1/00_Tür links.jpg': photo,
    'photos/1/01_a.jpg': Buffer.from('photo of a door'),
  })
})

test('a photo that can not be had is missing, and nothing outside of the work folder is read', async () => {
  const host = await openHost()
  const work = join(host.folder, 'work')
  await writeFile(join(host.folder, 'secret'), 'secret')
  await writeFile(join(work, 'empty.jpg'), '')
  await symlink(join(host.folder, 'secret'), join(work, 'link.jpg'))
  execFileSync('mkfifo', [join(work, 'pipe.jpg')])
  const sessionId = await begin(host, 'downloads', 'a.zip')
  const paths = [
    'gone.jpg',
    'empty.jpg',
    'link.jpg',
    'pipe.jpg',
    '2026',
    '../secret',
    '/etc/passwd',
  ]
  const ask = async (...asked: string[]) => {
    const photos = asked.map((vaultRelativePath, index) => ({
      archivePath: `photos/1/0${index}_a.jpg`,
      vaultRelativePath,
    }))
    const { missing = [] } = (await host.addPhotosFromVault({ sessionId, photos })).body
    return asked.filter((_, index) => missing[index])
  }
  expect(await ask(...paths)).toEqual(paths)
  await rename(work, `${work} unplugged`)
  expect(await ask('2026/a.jpg')).toEqual(['2026/a.jpg'])
  expect((await host.finish({ sessionId })).status).toBe(200)
})

test('no name leads out of the folder, neither on this computer nor where it is unpacked', async () => {
  const host = await openHost()
  for (const outputName of [
    '../a.zip',
    'a/b.zip',
    'C:a.zip',
    '.zip',
    'a.exe',
    'a\0.zip',
    '..\\a.zip',
  ]) {
    expect([outputName, (await host.start({ target: 'downloads', outputName })).status]).toEqual([
      outputName,
      400,
    ])
  }
  const sessionId = await begin(host, 'downloads', 'a.zip')
  const twice = 'backup.json'
  for (const archivePath of ['../a', '/a', 'a/../../b', 'C:/a', 'a\\b', 'a//b', '', twice]) {
    const request = { sessionId, archivePath, content: '', encoding: 'text' } as const
    expect([archivePath, (await host.addFile(request)).status]).toEqual([archivePath, 400])
  }
})

test('what nobody finished is no backup, and what a killed host left goes after a day', async () => {
  const host = await openHost()
  const downloads = join(host.folder, 'Downloads')
  const cancelled = await begin(host, 'downloads', 'a.zip')
  await begin(host, 'downloads', 'a.zip')
  expect(await list(downloads)).toHaveLength(2)
  await host.cancel({ sessionId: cancelled })
  expect(await list(downloads)).toHaveLength(1)
  expect((await host.finish({ sessionId: cancelled })).status).toBe(404)
  await host.leave()
  expect(await list(downloads)).toEqual([])

  await begin(host, 'downloads', 'killed.zip')
  const later = await openHost({ home: host.folder })
  expect((await backUp(later, 'downloads', 'a.zip')).filePath).toBe(join(downloads, 'a.zip'))
  expect((await backUp(later, 'downloads', 'a.zip')).filePath).toBe(join(downloads, 'a (2).zip'))
  expect(await list(downloads)).toHaveLength(3)
  vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 25 * 60 * 60 * 1000)
  onTestFinished(() => void vi.restoreAllMocks())
  await backUp(later, 'downloads', 'b.zip')
  expect(await list(downloads)).toEqual(['a (2).zip', 'a.zip', 'b.zip'])
})

test('a full disk is told, and nothing stays on it', async ({ skip }) => {
  const host = await openHost()
  const disk = await smallDisk(host.folder)
  if (!disk) return skip()
  const folder = join(disk, 'Sicherungen')
  await mkdir(folder)
  host.picked.push(folder)
  expect((await host.pickSafeDir()).body).toMatchObject({ safeDir: folder, isCustom: true })
  const sessionId = await begin(host, 'safe', '2026-05-08--081500--woche.zip')
  const content = randomBytes(2_000_000).toString('base64')
  const request = { sessionId, archivePath: 'a.jpg', content, encoding: 'base64' } as const
  expect((await host.addFile(request)).body.error).toContain('ENOSPC')
  await host.cancel({ sessionId })
  expect(await list(folder)).toEqual([])
})

const week = (day: number) => `2026-05-${String(day).padStart(2, '0')}--081500--woche.zip`

test('four weeks stay, whoever else keeps his backups in the same folder', async () => {
  const host = await openHost()
  const other = await openHost({ home: host.folder, name: 'garage-b' })
  const folder = join(host.folder, 'Dokumente/Zelvano Backups')
  const foreign = await backUp(other, 'safe', week(1))
  expect(foreign).toMatchObject({ effectiveDir: folder, usedFallback: false, fallbackTier: 'none' })
  for (const day of [2, 3, 4, 5, 6]) await backUp(host, 'safe', week(day))
  expect(await list(folder)).toEqual([1, 3, 4, 5, 6].map(week))
  // Photos have vanished: the last backups that have them must stay.
  for (const day of [7, 8, 9, 10, 11]) await backUp(host, 'safe', week(day), true)
  expect(await list(folder)).toEqual([1, 3, 4, 5, 6, 8, 9, 10, 11].map(week))
})

test('whoever gives the computer away removes his backups, and nobody else loses one', async () => {
  const host = await openHost()
  const other = await openHost({ home: host.folder, name: 'garage-b' })
  await backUp(other, 'safe', week(1))
  const { filePath } = await backUp(host, 'safe', week(2))
  expect((await host.listOwn()).body).toEqual({ paths: [filePath] })
  expect((await host.removeOwn()).body).toEqual({ paths: [] })
  expect(await list(join(host.folder, 'Dokumente/Zelvano Backups'))).toEqual([week(1)])
})

test('two businesses that begin in the same second keep both their backups', async () => {
  const host = await openHost()
  const other = await openHost({ home: host.folder, name: 'garage-b' })
  expect(await backUp(other, 'safe', week(1))).toHaveProperty('filePath')
  expect(await backUp(host, 'safe', week(1))).toHaveProperty('error')
})

test('backups go to the usual folder while the chosen one is not there', async () => {
  const host = await openHost()
  const stick = join(host.folder, 'Stick')
  const usual = join(host.folder, 'Dokumente/Zelvano Backups')
  await mkdir(stick)
  host.picked.push(stick, '')
  await host.pickSafeDir()
  expect((await host.pickSafeDir()).body).toMatchObject({ canceled: true, safeDir: stick })
  expect(await backUp(host, 'safe', week(1))).toMatchObject({ effectiveDir: stick })
  await rm(stick, { recursive: true })
  expect(await backUp(host, 'safe', week(2))).toMatchObject({
    effectiveDir: usual,
    usedFallback: true,
    fallbackTier: 'documents',
  })
  // A work folder that takes in the documents makes them no safer place.
  await host.choice.pick(host.folder)
  expect(await backUp(host, 'safe', week(3))).toMatchObject({ fallbackTier: 'data' })
  expect((await host.setSafeDir({})).body).toMatchObject({ isCustom: false })
})

test.each([
  ['work/2026', 'inside-vault'],
  ['garage-b/2026', 'inside-vault'],
  ['app/profiles', 'inside-app'],
  ['/', 'invalid'],
  ['/dev/shm', 'invalid'],
  ['gone', 'invalid'],
])('refuses %s as folder for backups', async (path, error) => {
  const host = await openHost()
  await openHost({ home: host.folder, name: 'garage-b' })
  await mkdir(join(host.folder, 'garage-b/2026'))
  host.picked.push(path.startsWith('/') ? path : join(host.folder, path))
  expect(await host.pickSafeDir()).toMatchObject({ status: 400, body: { error } })
  expect((await host.safeDir()).body.isCustom).toBe(false)
})

test('shows the folder of a backup, never the backup itself', async () => {
  const host = await openHost()
  const { filePath = '' } = await backUp(host, 'downloads', 'a.zip')
  await host.revealFile({ filePath })
  await host.revealFile({ filePath: host.folder })
  expect((await host.revealFile({ filePath: join(host.folder, 'gone/a.zip') })).status).toBe(404)
  expect(host.shown).toEqual([join(host.folder, 'Downloads'), host.folder])
})
