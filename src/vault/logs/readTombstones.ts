import { TOMBSTONE_TYPES, type Tombstone } from '../../data/records/tombstone'
import { listWaitingMarkers } from '../../data/repository/auditOutbox'
import { legacyTombstonesPath, tombstoneShardDir } from '../../host/workFolder/workFolderLayout'
import { concatJsonlChunks, parseJsonlLines } from '../jsonLines'
import { readJsonlShards } from './readJsonlShards'

const isTombstone = (row: { [field: string]: unknown } | undefined): row is Tombstone =>
  typeof row?.id === 'string' && TOMBSTONE_TYPES.some((type) => type === row.type)

export const parseTombstones = (text: string) =>
  parseJsonlLines(text).flatMap(({ row }) => (isTombstone(row) ? [row] : []))

/** All deletions that this device can know of. What it deleted itself counts before it is written. */
export async function readTombstones() {
  const chunks = await readJsonlShards(tombstoneShardDir, {
    flatFallbackPath: legacyTombstonesPath,
  })
  return [...parseTombstones(concatJsonlChunks(chunks)), ...(await listWaitingMarkers())]
}
