import {
  type ConditionalWrite,
  readVaultFileWithEtagResult,
  writeVaultRelativeWithEtag,
} from '../host/workFolder/vaultFiles'

export type EtagWriteResult =
  | { kind: 'no-op' | 'max-retries'; attempts: number }
  | { kind: 'written'; attempts: number; etag: string | null }
  | { kind: 'error'; attempts: number; error: string | undefined }

/** What stands in the file. Null where there is none, or where it is empty. */
type Mutate = (text: string | null) => string | null | Promise<string | null>

const MAX_RETRIES = 5

function writeOver(path: string, text: string, etag: string | null | undefined) {
  // Without a tag there was no file: then only a new one is written.
  const condition = etag === undefined ? { createOnly: true } : { ifMatch: etag }
  return writeVaultRelativeWithEtag(path, text, condition)
}

/**
 * Changes a file that several devices write, always on what stands there by now. `mutate` gives the
 * new text, or null when there is nothing to write. A file that can't be read is never written.
 */
export async function readModifyWriteWithEtag(
  path: string,
  mutate: Mutate,
  maxRetries = MAX_RETRIES,
): Promise<EtagWriteResult> {
  for (let attempts = 1; attempts <= maxRetries; attempts += 1) {
    const read = await readVaultFileWithEtagResult(path)
    if (read.kind === 'error') return { kind: 'error', attempts, error: undefined }
    const isThere = read.kind === 'ok'
    const text = await mutate(isThere ? new TextDecoder().decode(read.bytes) : null)
    if (text === null) return { kind: 'no-op', attempts }
    const written: ConditionalWrite = await writeOver(path, text, isThere ? read.etag : undefined)
    if (written.ok) return { kind: 'written', attempts, etag: written.etag }
    if (!written.conflict) return { kind: 'error', attempts, error: written.error }
  }
  return { kind: 'max-retries', attempts: maxRetries }
}
