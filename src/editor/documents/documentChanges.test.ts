/*
 * Tests adding, renaming and sorting documents on the real job state, with an IndexedDB in memory.
 * Each test starts from an empty job and a closed notice, so names and messages can only come from
 * its own steps.
 */
import 'fake-indexeddb/auto'
import { beforeEach, expect, test, vi } from 'vitest'
import { noticeTarget } from '../../dialogs/notice'
import { putInEditor, useOpenJob } from '../../state/openJob'
import { ingestDocumentFiles, renameDocument, stepDocumentCategory } from './documentChanges'

/**
 * The 25 MiB written out, so that a change of the limit in the code shows up here.
 */
const LIMIT = 26_214_400

const choose = (...names: string[]) => ingestDocumentFiles(names.map((name) => new File([], name)))

const documents = () => useOpenJob.getState().attachedDocuments ?? []
const names = () => documents().map(({ filename }) => filename)

beforeEach(() => {
  putInEditor({ currentEstimate: {} })
  noticeTarget.close()
})

test('no two documents end in one file', async () => {
  // Names are compared without regard to case, so 'gutachten.PDF' is the third of its kind yet
  // keeps its spelling. '.pdf' counts as a name without an ending, which puts the number at its
  // end.
  await choose('Gutachten.pdf', 'Gutachten.pdf', 'gutachten.PDF', '.pdf', '.pdf')
  expect(names()).toEqual([
    'Gutachten.pdf',
    'Gutachten (2).pdf',
    'gutachten (3).PDF',
    '.pdf',
    '.pdf (2)',
  ])
})

// '.final' passes as an ending of its own, while '.2026' and '. Hofer' do not and get '.pdf'. The
// document's own name is no clash, but that of the other one is.
test.each([
  ['Bericht', 'Bericht.pdf'],
  ['Bericht.final', 'Bericht.final'],
  ['Brief vom 12.03.2026', 'Brief vom 12.03.2026.pdf'],
  ['Fa. Hofer', 'Fa. Hofer.pdf'],
  ['Gutachten', 'Gutachten.pdf'],
  ['Brief', 'Brief (2).pdf'],
])('"%s" typed as the new name gives "%s"', async (typed, expected) => {
  await choose('Gutachten.pdf', 'Brief.pdf')
  await renameDocument(documents()[0]?.id ?? '', typed)
  expect(names()).toEqual([expected, 'Brief.pdf'])
})

test('a file that is too large is named, the others are added', async () => {
  // Overrides `size` on an empty file, which spares the test from building 25 MiB of content.
  const file = (name: string, size: number) =>
    Object.defineProperty(new File([], name), 'size', { value: size })
  // One byte over the limit is refused, the limit itself is still accepted.
  await ingestDocumentFiles([file('large.pdf', LIMIT + 1), file('fits.pdf', LIMIT)])
  expect(names()).toEqual(['fits.pdf'])
  expect(noticeTarget.get()?.text).toContain('large.pdf')
})

test('a file that is gone by now is named', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  // Stands for a file deleted between choosing and reading: the row can be made, but its bytes
  // can't be had.
  const gone = Object.assign(new File([], 'gone.pdf'), {
    arrayBuffer: () => Promise.reject(new Error('NotReadableError')),
  })
  await ingestDocumentFiles([gone])
  expect(names()).toEqual([])
  expect(noticeTarget.get()?.text).toContain('gone.pdf')
})

test('the category steps through all four', async () => {
  await choose('a.pdf')
  // A new document starts as 'other', so four steps lead once around and back to it.
  const seen = Array.from({ length: 4 }, () => {
    stepDocumentCategory(documents()[0]?.id ?? '')
    return documents()[0]?.category
  })
  expect(seen).toEqual(['insurance', 'customer', 'internal', 'other'])
})
