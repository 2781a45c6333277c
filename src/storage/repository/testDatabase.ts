import { afterEach, beforeEach, vi } from 'vitest'
import {
  attachJobFolders,
  attachWorkFolderMirror,
  type WorkFolderMirror,
} from '../../host/workFolder/workFolderMirror'
import { db } from '../database'
import { forgetVersions } from './stampedPut'

/** The real database, empty for each test. The file imports `fake-indexeddb/auto` first. */
export function freshDatabaseForEachTest() {
  beforeEach(() => {
    vi.stubGlobal('localStorage', {
      getItem: (key: string) => (key === 'xqb_pdr_device_id' ? 'pdr-office' : null),
      setItem: () => undefined,
    })
  })
  afterEach(async () => {
    attachWorkFolderMirror(null)
    attachJobFolders(null)
    vi.restoreAllMocks()
    vi.unstubAllGlobals()
    vi.useRealTimers()
    await db.delete({ disableAutoOpen: false })
    forgetVersions()
  })
}

/** A work folder that takes only what the test is about. */
export const attachMirror = (operations: Partial<WorkFolderMirror>) =>
  attachWorkFolderMirror(async () => operations as WorkFolderMirror)
