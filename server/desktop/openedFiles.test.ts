import { mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, test, vi } from 'vitest'
import { createHostEvents } from './hostEvents'
import { openJobFiles } from './openedFiles'

test('job files arrive in the order in which they were chosen, whatever their size', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'zelvano-'))
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const names = ['Gross.zvx', 'Fehlt.zvx', 'Klein.zvx']
  await writeFile(join(folder, 'Gross.zvx'), new Uint8Array(30_000_000))
  await writeFile(join(folder, 'Klein.zvx'), 'a')
  const events = createHostEvents()
  const emit = vi.spyOn(events, 'emit')
  await openJobFiles(
    names.map((name) => join(folder, name)),
    events,
  )
  expect(emit.mock.calls.map(([kind, { filename }]) => [kind, filename])).toEqual([
    ['file.onSubJobOpen', 'Gross.zvx'],
    ['file.onSubJobOpenError', 'Fehlt.zvx'],
    ['file.onSubJobOpen', 'Klein.zvx'],
  ])
  await rm(folder, { recursive: true })
})
