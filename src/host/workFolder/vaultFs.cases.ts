/*
 * Holds the behaviour expected of a `VaultFs` as a table of titled checks, so that the same
 * demands can be put to several hosts. A check gets a host and its habits, calls the host's
 * methods, mostly through the small helpers for writing, reading and listing, and judges by the
 * replies and by what can be read back afterwards. The work folder has to be empty at the start,
 * because some checks compare the listing of the whole folder. Where hosts may differ, the
 * expected value comes from the habits. The lists of hostile input at the end serve the one check
 * on refusals.
 */
import { expect } from 'vitest'
import { base64ToByteArray, bytesToBase64 } from '../../utils/base64'
import type { VaultFs } from './vaultFs'

/** In what the hosts differ. */
export type HostHabits = {
  /** What a missing folder counts when it is listed. */
  missingFolderFailures: number
  /**
   * The code for a rename whose old and new path are equal. It is a refusal with either code.
   */
  samePathCode: 'NEW_EXISTS' | 'SAME_PATH'
  /**
   * Whether a file above `maxResponseBytes` gives 413. If not, the limit is ignored and the read
   * succeeds.
   */
  refusesLargeReads: boolean
}

/**
 * Spaces, "#", "%", "&", an umlaut and a long dash: a host that puts the path into a URL without
 * encoding it, or decodes it once too often, ends up at another file.
 */
const job = { year: '2025', firma: 'Müller & Söhne #1', jobFolder: 'KV-7 50% AG – ZH 1' }
/**
 * The path that a host has to make of `job`, with each part unchanged. Change both together.
 */
const JOB = '2025/Müller & Söhne #1/KV-7 50% AG – ZH 1'

/**
 * Hands back the reply unchecked, so that checks can also expect a 412.
 */
const write = (fs: VaultFs, relativePath: string, content: string, conditions = {}) =>
  fs.writeVaultFile({ relativePath, content, encoding: 'text', ...conditions })

/**
 * Each file holds its own path as text, which later tells where a renamed file came from and fixes
 * its size.
 */
async function writeAll(fs: VaultFs, ...paths: string[]) {
  for (const path of paths) expect((await write(fs, path, path)).status).toBe(200)
}

/**
 * Gives the text, or the status as a number when it is not 200, so that one expectation covers
 * both. An empty file gives an empty text, not a status.
 */
async function read(fs: VaultFs, relativePath: string) {
  const { status, body } = await fs.readVaultFile({ relativePath })
  return status === 200 ? new TextDecoder().decode(base64ToByteArray(body.base64 ?? '')) : status
}

/**
 * Folders get a "/" at the end. Sorting makes the order of the host irrelevant; it goes by
 * character code, so "Ä" comes after "o".
 */
async function pathsIn(fs: VaultFs, request: Parameters<VaultFs['listVaultDir']>[0]) {
  const { status, body } = await fs.listVaultDir(request)
  expect(status).toBe(200)
  return body.entries?.map((entry) => entry.relativePath + (entry.isDir ? '/' : '')).sort()
}

/** What every host has to do with its work folder. */
export const vaultFsCases: { [title: string]: (fs: VaultFs, habits: HostHabits) => Promise<void> } =
  {
    async 'reads back what was written, with the same tag'(fs) {
      const path = `${JOB}/a#b?c 100%.json`
      const written = await write(fs, path, 'Grüße ☂')
      expect(written).toMatchObject({ status: 200, body: { success: true } })
      expect(await read(fs, path)).toBe('Grüße ☂')
      // All 256 byte values occur, so any detour through text would spoil the content. 70,000 is
      // no multiple of 3, so the base64 also ends with padding.
      const bytes = Uint8Array.from({ length: 70_000 }, (_, index) => index % 256)
      const content = bytesToBase64(bytes)
      await fs.writeVaultFile({ relativePath: path, content, encoding: 'binary' })
      const { body } = await fs.readVaultFile({ relativePath: path })
      expect(body.base64).toBe(content)
      expect(body.etag).toBeTruthy()
      // Other content needs another tag, or `ifMatch` would let an outdated caller overwrite it.
      expect(body.etag).not.toBe(written.body.etag)
    },

    async 'tells an absent file from one that cannot be read'(fs) {
      await writeAll(fs, 'folder/a')
      expect(await read(fs, 'folder/b')).toBe(404)
      expect(await read(fs, 'nowhere/b')).toBe(404)
      // `readVaultFileWithEtagResult` takes 404 for absence, so something that is there but is no
      // file needs another status. The next line also proves that a status came back and not a
      // text.
      expect(await read(fs, 'folder')).not.toBe(404)
      expect(await read(fs, 'folder')).toBeGreaterThan(300)
    },

    async 'refuses a file larger than asked for'(fs, { refusesLargeReads }) {
      await write(fs, 'a', '12345')
      const { status } = await fs.readVaultFile({ relativePath: 'a', maxResponseBytes: 4 })
      expect(status).toBe(refusesLargeReads ? 413 : 200)
      // The limit itself is still allowed: 5 bytes pass with a limit of 5.
      expect((await fs.readVaultFile({ relativePath: 'a', maxResponseBytes: 5 })).status).toBe(200)
    },

    async 'reads a piece of a file, also behind its end'(fs) {
      await write(fs, 'a', '0123456789')
      const readFrom = async (fromByte: number, maxResponseBytes: number) => {
        const request = { relativePath: 'a', fromByte, maxResponseBytes }
        const { status, body } = await fs.readVaultFile(request)
        // `atob('?')` throws, so an empty piece has to arrive as an empty string and not as a
        // missing field.
        return status === 200 ? atob(body.base64 ?? '?') : status
      }
      expect(await readFrom(0, 3)).toBe('012')
      // With `fromByte` the limit cuts instead of refusing: of 10 bytes, 5 from byte 8 on are just
      // bytes 8 and 9. A start at the end or behind it gives nothing, but still with status 200.
      expect(await readFrom(8, 5)).toBe('89')
      expect(await readFrom(10, 5)).toBe('')
      expect(await readFrom(12, 5)).toBe('')
      const missing = { relativePath: 'b', fromByte: 0, maxResponseBytes: 1 }
      expect((await fs.readVaultFile(missing)).status).toBe(404)
    },

    async 'creates a file only where there is none, or an empty one'(fs) {
      const create = { ifNoneMatch: '*' }
      const created = await write(fs, 'x/a', 'first', create)
      expect(created.status).toBe(200)
      expect(await write(fs, 'x/a', 'second', create)).toMatchObject({
        status: 412,
        body: { conflict: { currentEtag: created.body.etag } },
      })
      expect(await read(fs, 'x/a')).toBe('first')
      // An empty file counts as none, just as `readVaultFileWithEtagResult` calls it absent.
      // Otherwise a caller told so could not create the file.
      await write(fs, 'x/a', '')
      expect((await write(fs, 'x/a', 'third', create)).status).toBe(200)
      expect(await read(fs, 'x/a')).toBe('third')
    },

    async 'overwrites only the version that the caller knows'(fs) {
      const { etag } = (await write(fs, 'a', 'one')).body
      expect(await write(fs, 'a', 'two', { ifMatch: etag })).toMatchObject({ status: 200 })
      // Taken from a read, so the tags of reads and of conflicts have to agree.
      const now = (await fs.readVaultFile({ relativePath: 'a' })).body.etag
      expect(await write(fs, 'a', 'three', { ifMatch: etag })).toMatchObject({
        status: 412,
        body: { conflict: { currentEtag: now } },
      })
      expect(await read(fs, 'a')).toBe('two')
      // A tag for a file that does not exist is a conflict too, with null as the current tag, and
      // the refused write must not create the file.
      expect(await write(fs, 'b', 'x', { ifMatch: etag })).toMatchObject({
        status: 412,
        body: { conflict: { currentEtag: null } },
      })
      expect(await read(fs, 'b')).toBe(404)
    },

    async 'lets one of several overlapping writers win'(fs) {
      const { etag } = (await write(fs, 'a', 'start')).body
      const texts = ['1', '22', '333', '4444']
      // All four start from the same tag before any reply is awaited. A host that compares the tag
      // and writes in two separate steps could let several pass.
      const replies = await Promise.all(
        texts.map((text) => write(fs, 'a', text, { ifMatch: etag })),
      )
      const winners = texts.filter((_, index) => replies[index]?.status === 200)
      expect(winners).toHaveLength(1)
      expect(await read(fs, 'a')).toBe(winners[0])
    },

    async 'appends lines, also after half a line'(fs) {
      const append = async (line?: string) => {
        const reply = await fs.appendVaultFile({ relativePath: 'log/2025.jsonl', line: line ?? '' })
        expect(reply).toMatchObject({ status: 200, body: { success: true } })
      }
      await append('{"n":1}')
      // A line that already ends with a line break gets no second one.
      await append('{"n":2}\n')
      expect(await read(fs, 'log/2025.jsonl')).toBe('{"n":1}\n{"n":2}\n')
      // A quote and the first byte of a two-byte letter, without a line break, as an interrupted
      // write may leave them. The next append has to begin with a line break and keep the old
      // bytes: 22 C3, then 0A C3 BC 0A. Reading the file as text and writing it back would replace
      // the C3. The append after that finds a complete line and adds no break in front.
      const halfLetter = new Uint8Array([0x22, 0xc3])
      const content = bytesToBase64(halfLetter)
      await fs.writeVaultFile({ relativePath: 'log/2025.jsonl', content, encoding: 'binary' })
      await append('ü')
      await append('x')
      const { body } = await fs.readVaultFile({ relativePath: 'log/2025.jsonl' })
      expect([...base64ToByteArray(body.base64 ?? '')]).toEqual([
        ...halfLetter,
        ...new TextEncoder().encode('\nü\nx\n'),
      ])
    },

    async 'lists one folder'(fs) {
      await writeAll(fs, 'Ä ö/a b.txt', 'Ä ö/sub/c', 'other')
      const { body } = await fs.listVaultDir({ relativePath: 'Ä ö' })
      const file = body.entries?.find((entry) => entry.isFile)
      // The size counts bytes, not letters: the text is the path, with 11 characters, of which "Ä"
      // and "ö" take two bytes each.
      expect(file).toMatchObject({ relativePath: 'Ä ö/a b.txt', isDir: false, size: 13 })
      expect(Math.abs((file?.mtimeMs ?? 0) - Date.now())).toBeLessThan(60_000)
      // The cursor must not lie before a listed file. `Infinity` makes the check fail when the
      // file is missing from the listing.
      expect(Number(body.cursor)).toBeGreaterThanOrEqual(file?.mtimeMs ?? Infinity)
      expect(body.partialFailureCount).toBe(0)
      expect(await pathsIn(fs, { relativePath: 'Ä ö' })).toEqual(['Ä ö/a b.txt', 'Ä ö/sub/'])
      expect(await pathsIn(fs, {})).toEqual(['other', 'Ä ö/'])
    },

    async 'walks everything but the snapshots, on request without attachments'(fs) {
      await writeAll(
        fs,
        '_snapshots/a.pdf',
        '2025/A/KV-1/Fotos/a.jpg',
        '2025/A/KV-1/_record.json',
        '2025/A/Fotos/b.jpg',
        '2025/_snapshots/c',
      )
      // Already in the order of `pathsIn`. Attachments are skipped only inside a job folder:
      // `Fotos` directly below the company stays, and so does a `_snapshots` that is not at the
      // top.
      const records = [
        '2025/',
        '2025/A/',
        '2025/A/Fotos/',
        '2025/A/Fotos/b.jpg',
        '2025/A/KV-1/',
        '2025/A/KV-1/_record.json',
        '2025/_snapshots/',
        '2025/_snapshots/c',
      ]
      const attachments = ['2025/A/KV-1/Fotos/', '2025/A/KV-1/Fotos/a.jpg']
      expect(await pathsIn(fs, { recursive: true })).toEqual([...records, ...attachments].sort())
      expect(await pathsIn(fs, { recursive: true, skipAttachmentDirs: true })).toEqual(records)
      // `since` must not drop entries: even with a time far ahead, all 10 come back.
      expect(await pathsIn(fs, { recursive: true, since: '9999999999999' })).toHaveLength(10)
      // The top `_snapshots` is left out of the walk from above, but can be listed when asked for
      // by name.
      expect(await pathsIn(fs, { relativePath: '_snapshots', recursive: true })).toHaveLength(1)
    },

    async 'says when a listing is not complete'(fs, { missingFolderFailures }) {
      await writeAll(fs, 'x/a', 'x/b', 'x/y/c')
      for (const recursive of [false, true]) {
        // `x` holds three entries, or four with subfolders, so a limit of 2 cuts both listings.
        // The cut counts as a partial failure, so that nobody concludes that the rest is absent.
        const cut = await fs.listVaultDir({ relativePath: 'x', recursive, maxEntries: 2 })
        expect(cut.body.entries).toHaveLength(2)
        expect(cut.body.partialFailureCount).toBe(1)
      }
      expect((await fs.listVaultDir({ relativePath: 'none', recursive: true })).body).toEqual({
        entries: [],
        cursor: '0',
        partialFailureCount: missingFolderFailures,
      })
    },

    async 'renames files and folders and never replaces anything'(fs, { samePathCode }) {
      const rename = async (oldPath: string, newPath: string) =>
        (await fs.renameVaultPath({ oldPath, newPath })).body
      await writeAll(fs, '2025/Garage #1/KV-1/a', 'taken')
      expect(await rename('2025/Garage #1', '2026/50% AG: ä')).toMatchObject({ success: true })
      // The text is still the old path, so this is the moved file. Its new parent `2026` did not
      // exist before.
      expect(await read(fs, '2026/50% AG: ä/KV-1/a')).toBe('2025/Garage #1/KV-1/a')
      expect(await read(fs, '2025/Garage #1/KV-1/a')).toBe(404)
      const refused = [
        await rename('none', 'new'),
        await rename('2026/50% AG: ä/KV-1/a', 'taken'),
        await rename('taken', 'taken'),
      ]
      expect(refused.map(({ success, code }) => [success, code])).toEqual([
        [false, 'OLD_MISSING'],
        [false, 'NEW_EXISTS'],
        [false, samePathCode],
      ])
      // Neither the refused rename onto it nor the one onto itself may have touched the file.
      expect(await read(fs, 'taken')).toBe('taken')
    },

    async 'removes files and whole folders, also when they are gone'(fs) {
      await writeAll(fs, 'x/a', 'x/y/b', 'x/y/c', 'xy')
      // `x/y` comes twice: the second time it is already gone, which is a success as well.
      // Afterwards `x` remains as an empty folder.
      for (const relativePath of ['x/a', 'x/y', 'x/y', 'none/at/all']) {
        expect(await fs.removeVaultPath({ relativePath })).toMatchObject({
          status: 200,
          body: { success: true },
        })
      }
      expect(await pathsIn(fs, { recursive: true })).toEqual(['x/', 'xy'])
    },

    async 'keeps the files of a job'(fs) {
      const text = { content: 'text', encoding: 'text' } as const
      const photo = {
        content: bytesToBase64(new Uint8Array([0, 255])),
        encoding: 'binary',
      } as const
      // Two dots inside a file name are fine here, though a relative path with them is refused.
      // The "/" in a subfolder becomes "-", so `Fotos/alt` lies beside `Fotos`, not in it.
      const files = [
        { filename: 'KV-7..2 100%.pdf', ...text },
        { filename: 'a.jpg', subfolder: 'Fotos', ...photo },
        { filename: 'b.jpg', subfolder: 'Fotos', ...photo },
        { filename: 'c.jpg', subfolder: 'Fotos/alt', ...photo },
      ]
      expect(await fs.saveFiles({ folderPath: job, files })).toMatchObject({
        status: 200,
        body: { success: true },
      })
      expect(await pathsIn(fs, { relativePath: `${JOB}/Fotos-alt` })).toHaveLength(1)
      const readFile = async (filename: string, subfolder?: string) =>
        (await fs.readFile({ folderPath: job, filename, subfolder })).body
      expect(await readFile('a.jpg', 'Fotos')).toEqual({
        exists: true,
        name: 'a.jpg',
        base64: photo.content,
      })
      expect(await readFile('a.jpg')).toEqual({ exists: false })
      // `a.jpg` lies only in `Fotos`, and the search does not go into subfolders.
      const filenames = ['none.pdf', 'KV-7..2 100%.pdf', 'a.jpg']
      const { body } = await fs.checkExisting({ folderPath: job, filenames })
      expect(body.existing).toEqual(['KV-7..2 100%.pdf'])

      await writeAll(fs, `${JOB}/Fotos/sub/d.jpg`)
      const cleanup = { folderPath: job, subfolder: 'Fotos', keepFilenames: ['b.jpg'] }
      expect((await fs.cleanupSubfolder(cleanup)).body).toEqual({ success: true })
      // Cleaning up removes the files that are not to be kept, here `a.jpg`, but leaves folders
      // alone.
      expect(await pathsIn(fs, { relativePath: `${JOB}/Fotos` })).toEqual([
        `${JOB}/Fotos/b.jpg`,
        `${JOB}/Fotos/sub/`,
      ])
    },

    async 'fails closed for paths and names that lead elsewhere'(fs) {
      // Bait for requests that would otherwise succeed: clearing ".." from `x/y` would hit
      // `x/keep`, and clearing `Fotos` in the folder "./." would hit `Fotos/keep`.
      await writeAll(fs, 'keep', 'x/keep', 'Fotos/keep')
      for (const request of hostileRequests(fs)) {
        const { status, body } = await request()
        // A refusal carries an error and no `success` field at all. The message shows the source
        // of the request, which names the method but not the path.
        expect([status, 'success' in body, !!body.error], String(request)).toEqual([
          400,
          false,
          true,
        ])
      }
      // Also shows folders, so a refused save must not leave an empty `x/y` behind.
      expect(await pathsIn(fs, { recursive: true })).toEqual([
        'Fotos/',
        'Fotos/keep',
        'keep',
        'x/',
        'x/keep',
      ])
    },
  }

/**
 * Some of these would stay inside the work folder, such as `./keep` or `x/a..b`, and are refused
 * all the same. Backslashes and drive letters count on each host, not just on Windows.
 */
const HOSTILE_PATHS = [
  '..',
  '../outside',
  'x/../../outside',
  'x\\..\\keep',
  'x/a..b',
  '.',
  './',
  'x/.',
  './keep',
  '/',
  '/etc/passwd',
  '\\\\server\\share',
  'C:\\keep',
  'c:/keep',
  'x\0/keep',
  '',
]
/**
 * A name is a single segment, so `x/keep` is refused here, though it is a valid path.
 */
const HOSTILE_NAMES = ['..', '.', '', '../keep', 'x/keep', '..\\keep', '/keep', 'keep\0']
/**
 * The last one turns into ".." for a host that trims names after checking them.
 */
const HOSTILE_FOLDERS = [
  { year: '..', firma: 'x' },
  { year: '.', firma: '.' },
  { year: '2025', firma: '..', jobFolder: '..' },
  { year: '2025', firma: 'x', jobFolder: ' .. ' },
]

/**
 * Gives functions, not promises, so that the caller runs one request after the other.
 */
function hostileRequests(fs: VaultFs) {
  const content = { content: 'x', encoding: 'text' } as const
  // The empty path is not listed, because there it stands for the work folder itself. In the
  // renames the other path is harmless, so only the hostile one can cause the refusal.
  const paths = HOSTILE_PATHS.flatMap((relativePath) => [
    () => fs.readVaultFile({ relativePath }),
    () => fs.writeVaultFile({ relativePath, ...content }),
    () => fs.appendVaultFile({ relativePath, line: 'x' }),
    () => fs.removeVaultPath({ relativePath }),
    () => fs.renameVaultPath({ oldPath: relativePath, newPath: 'new' }),
    () => fs.renameVaultPath({ oldPath: 'keep', newPath: relativePath }),
    ...(relativePath ? [() => fs.listVaultDir({ relativePath })] : []),
  ])
  const folders = HOSTILE_FOLDERS.flatMap((folderPath) => [
    () => fs.saveFiles({ folderPath, files: [{ filename: 'keep', ...content }] }),
    () => fs.readFile({ folderPath, filename: 'keep' }),
    () => fs.checkExisting({ folderPath, filenames: ['keep'] }),
    () => fs.cleanupSubfolder({ folderPath, subfolder: 'Fotos', keepFilenames: [] }),
    () => fs.revealJobFolder({ folderPath }),
  ])
  const folderPath = { year: 'x', firma: 'y' }
  const names = HOSTILE_NAMES.flatMap((filename) => [
    () => fs.saveFiles({ folderPath, files: [{ filename, ...content }] }),
    () => fs.readFile({ folderPath, filename }),
    () => fs.checkExisting({ folderPath, filenames: [filename] }),
  ])
  // With nothing to keep, "." or an empty subfolder would clear the job folder itself.
  const subfolders = ['..', '.', ''].map(
    (subfolder) => () => fs.cleanupSubfolder({ folderPath, subfolder, keepFilenames: [] }),
  )
  return [...paths, ...folders, ...names, ...subfolders]
}
