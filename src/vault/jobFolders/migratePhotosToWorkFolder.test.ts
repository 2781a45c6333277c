import 'fake-indexeddb/auto'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { createMemoryVaultFs } from '../../host/testing/memoryVaultFs'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { listVaultDirectory } from '../../host/workFolder/vaultListing'
import { attachJobFolders, attachWorkFolderMirror } from '../../host/workFolder/workFolderMirror'
import { db } from '../../storage/database'
import { freshDatabaseForEachTest } from '../../storage/repository/testDatabase'
import { useSettings } from '../../storage/stores/settings'
import { showToast } from '../../ui/toasts'
import { movePhotosOnce } from './migratePhotosToWorkFolder'
import { photoMigrationTarget } from './photoMigrationTarget'

vi.mock('../../ui/toasts', () => ({ showToast: vi.fn() }))
vi.mock('../../utils/wait', () => ({ wait: async () => undefined }))
vi.mock('../../host/detect', async (load) => ({
  ...(await load<typeof import('../../host/detect')>()),
  isAndroid: () => true,
}))
freshDatabaseForEachTest()

let vault: VaultFs
const PHOTO = `data:image/jpeg;base64,${btoa('picture')}`

/** As an earlier release left them: nothing waits for the folder. */
beforeEach(async () => {
  vault = createMemoryVaultFs()
  await vault.pickDirectory()
  vi.stubGlobal('window', { zelvanoHost: { fs: vault } })
  vi.spyOn(console, 'warn').mockImplementation(() => undefined)
  attachJobFolders(() => import('../../host/jobFolders/jobFolders'))
  attachWorkFolderMirror(async () => (await import('../mirror')).mirror)
  const ids = ['1', '2', '3']
  await db.estimates.bulkAdd(
    ids.map((id) => ({
      id,
      reportNumber: `KV-${id}`,
      createdAt: '2025-03-01T08:00:00.000Z',
      customerSnapshot: { company: 'Garage Hofer' },
      estimatePayload: { documentDate: '2025-03-01' },
    })),
  )
  await db.photos.bulkAdd(
    ids.map((id) => ({ id: `p${id}`, estimateId: id, compressedDataUrl: PHOTO })),
  )
})
afterEach(() => useSettings.setState(useSettings.getInitialState(), true))

const listInline = async () =>
  (await db.photos.toArray()).flatMap(({ id, compressedDataUrl }) => (compressedDataUrl ? id : []))

const listFiles = async () =>
  (await listVaultDirectory('2025', { recursive: true })).flatMap(({ relativePath }) =>
    relativePath.endsWith('.jpg') ? relativePath.split('/').at(-1) : [],
  )

const isDone = () => useSettings.getState().androidPhotoFolderMigrationDone === true

test('photos move one job after the other, and go on where a full phone has stopped them', async () => {
  const { saveFiles } = vault
  const shown: unknown[] = []
  vault.saveFiles = async (request) => {
    shown.push(photoMigrationTarget.get()?.currentLabel)
    return shown.length > 1
      ? ({ status: 507, body: { error: 'ENOSPC: no space left on device' } } as never)
      : saveFiles(request)
  }
  await movePhotosOnce()
  expect([await listInline(), isDone()]).toEqual([['p2', 'p3'], false])
  expect(shown.slice(0, 2)).toEqual(['KV-1', 'KV-2'])
  expect(photoMigrationTarget.get()).toBeNull()

  vault.saveFiles = saveFiles
  await movePhotosOnce()
  expect([await listInline(), isDone()]).toEqual([[], true])
  expect((await listFiles()).sort()).toEqual(['p1.jpg', 'p2.jpg', 'p3.jpg'])
  expect(showToast).toHaveBeenLastCalledWith({
    text: '2 Fotos in den Arbeitsordner verschoben.',
    tone: 'success',
  })
})
