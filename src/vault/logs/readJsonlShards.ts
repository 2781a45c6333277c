import { isAndroid } from '../../host/detect'
import { readVaultFileWithEtagResult } from '../../host/workFolder/vaultFiles'
import { listVaultDirectoryDelta } from '../../host/workFolder/vaultListing'
import { AUDIT_SHARD_READ_CEILING_BYTES } from '../../host/workFolder/workFolderLayout'
import { ascending } from '../../utils/ascending'
import { AUDIT_STREAM_TOTAL_READ_BUDGET_BYTES, parseShardFileName } from '../jsonLines'

export type Unread = 'oversize' | 'read-failed'

type ReadOptions = {
  /** Told of each file that is missing in the result. */
  onIncomplete?: (path: string, reason: Unread) => void
  /** Earlier releases kept the whole log in this file. */
  flatFallbackPath?: string
}

/** An old log can have grown for years; a desktop has the memory for it. */
const flatFileCeiling = () =>
  isAndroid() ? AUDIT_SHARD_READ_CEILING_BYTES : AUDIT_STREAM_TOTAL_READ_BUDGET_BYTES

/** All files of one log, the old one last. Never throws. */
export async function readJsonlShards(
  folder: string,
  { onIncomplete, flatFallbackPath }: ReadOptions = {},
): Promise<Uint8Array[]> {
  const chunks: Uint8Array[] = []

  async function read(path: string, maxResponseBytes: number) {
    const file = await readVaultFileWithEtagResult(path, { maxResponseBytes })
    if (file.kind === 'ok') chunks.push(file.bytes)
    else if (file.kind === 'error') onIncomplete?.(path, 'read-failed')
  }

  const { entries, partialFailureCount } = await listVaultDirectoryDelta(folder)
  if (partialFailureCount > 0) onIncomplete?.(folder, 'read-failed')
  const shards = entries
    .filter(({ isFile, relativePath }) => {
      return isFile && parseShardFileName(relativePath.slice(folder.length + 1))
    })
    .sort((a, b) => ascending(a.relativePath, b.relativePath))
  for (const { relativePath, size } of shards) {
    if (size > AUDIT_SHARD_READ_CEILING_BYTES) {
      const megabytes = (size / 1024 / 1024).toFixed(1)
      console.warn(
        `[jsonl] shard ${relativePath} is ${megabytes} MB (> 16 MB ceiling) — skipping read to avoid an OOM.`,
      )
      onIncomplete?.(relativePath, 'oversize')
    } else await read(relativePath, AUDIT_SHARD_READ_CEILING_BYTES)
  }
  if (flatFallbackPath) await read(flatFallbackPath, flatFileCeiling())
  return chunks
}
