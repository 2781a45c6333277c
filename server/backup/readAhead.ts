import { type FileHandle, open, stat } from 'node:fs/promises'
import { isUnsafeVaultPath } from '../../src/host/workFolder/checkedVaultFs'
import { resolveInside } from '../folder/resolveInside'
import type { OpenEntry } from './zipWriter'

const PIECE = 4 * 1024 * 1024

interface Source {
  file: FileHandle
  size: number
  /** All of it, unless it is long. */
  piece: Buffer
}

async function readPiece(file: FileHandle, buffer: Buffer) {
  const { bytesRead } = await file.read(buffer, 0, buffer.length, null)
  return buffer.subarray(0, bytesRead)
}

async function openSource(root: string, relativePath: string): Promise<Source | null> {
  if (isUnsafeVaultPath(relativePath)) return null
  const path = await resolveInside(root, relativePath)
  const entry = await stat(path)
  // A pipe would be read for ever. An empty file is what a crash leaves of a photo.
  if (!entry.isFile() || entry.size === 0) return null
  const file = await open(path)
  try {
    const piece = await readPiece(file, Buffer.allocUnsafe(Math.min(entry.size, PIECE)))
    return { file, size: entry.size, piece }
  } catch (error) {
    await file.close()
    throw error
  }
}

/**
 * The files of the work folder, each read while the one before it is written. Null for one that can't
 * be had: it is no reason to make no backup.
 */
export async function* readAhead(root: string | null, paths: readonly string[]) {
  const begin = async (path: string | undefined) =>
    root && path ? openSource(root, path).catch(() => null) : null
  let coming = begin(paths[0])
  try {
    for (let index = 0; index < paths.length; index++) {
      const source = await coming
      coming = begin(paths[index + 1])
      try {
        yield source
      } finally {
        await source?.file.close()
      }
    }
  } finally {
    await (await coming)?.file.close()
  }
}

/** Answers whether the file could be read to its end. */
export async function copyIntoZip({ file, size, piece: first }: Source, entry: OpenEntry) {
  let piece = first
  for (let done = 0; done < size; ) {
    if (piece.length === 0) return false
    done += piece.length
    await entry.append(piece, done >= size)
    if (done < size) piece = await readPiece(file, first).catch(() => first.subarray(0, 0))
  }
  await entry.end()
  return true
}
