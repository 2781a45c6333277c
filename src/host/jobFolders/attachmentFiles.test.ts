import { expect, test } from 'vitest'
import { isUnsafeVaultPath } from '../workFolder/checkedVaultFs'
import {
  applyRelativePathUpdates,
  countFilesInSiblingFolder,
  countPhotoFilesOnDisk,
  isInlinePhotoListShort,
  sanitizeDocumentFileName,
} from './attachmentFiles'

test.each([
  [undefined, 'dokument.pdf'],
  [' . ', 'dokument.pdf'],
  ['..', 'dokument.pdf'],
  ['Offerte..pdf', 'Offerte.pdf'],
  ['a/b: c?\t\t.pdf', 'a-b- c- .pdf'],
])('the document %j is filed as "%s"', (filename, name) => {
  expect(sanitizeDocumentFileName(filename)).toBe(name)
  expect(isUnsafeVaultPath(`Dokumente/${name}`)).toBe(false)
})

test('only files directly beside the record file are counted', () => {
  const paths = [
    'J/Fotos/a.jpg',
    'J/Fotos/b.PNG',
    'J/Fotos/x/c.jpg',
    'J2/Fotos/d.jpg',
    'Fotos/e.jpg',
  ]
  const file = { isFile: true, isDir: false, mtimeMs: 0, size: 1 }
  const listing = [
    ...paths.map((relativePath) => ({ ...file, relativePath })),
    { ...file, isFile: false, isDir: true, relativePath: 'J/Fotos/x' },
  ]
  expect(countFilesInSiblingFolder(listing, 'J/_record.json', 'Fotos')).toBe(2)
  expect(countPhotoFilesOnDisk(listing, 'J/_record.json')).toBe(1)
  expect(countPhotoFilesOnDisk(listing, '_record.json')).toBe(1)
})

test.each([
  { listed: 2, declared: 3, onDisk: 0, isShort: true },
  { listed: 2, declared: 2, onDisk: 9, isShort: false },
  { listed: 2, declared: undefined, onDisk: 3, isShort: true },
  { listed: 2, declared: undefined, onDisk: 2, isShort: false },
])('is a list of $listed photos short? $declared declared, $onDisk on disk', (list) => {
  expect(isInlinePhotoListShort(list.listed, list.declared, list.onDisk)).toBe(list.isShort)
})

test('stored paths are taken over where they differ', () => {
  const rows = [{ id: 'a', relativePath: 'old' }, { id: 'b' }, {}]
  const updated = applyRelativePathUpdates(rows, [{ id: 'a', relativePath: 'new' }, { id: 'b' }])
  expect(updated).toEqual([{ id: 'a', relativePath: 'new' }, { id: 'b' }, {}])
  expect(updated[1]).toBe(rows[1])
  expect(applyRelativePathUpdates(rows, [{ id: 'a', relativePath: 'old' }])).toBe(rows)
})
