import { isTombstone } from '../../data/records/tombstone'
import { listWaitingMarkers } from '../../data/repository/auditOutbox'
import { legacyTombstonesPath, tombstoneShardDir } from '../../host/workFolder/workFolderLayout'
import { concatJsonlChunks, parseJsonlLines } from '../jsonLines'
import { readJsonlShards } from './readJsonlShards'

/** What was deleted here counts also before it is written. Never throws. */
export async function readTombstones() {
  const chunks = await readJsonlShards(tombstoneShardDir, {
    flatFallbackPath: legacyTombstonesPath,
  })
  const lines = parseJsonlLines(concatJsonlChunks(chunks))
  const written = lines.flatMap(({ row }) => (isTombstone(row) ? [row] : []))
  return [...written, ...(await listWaitingMarkers())]
}
