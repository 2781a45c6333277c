/** A job file that the operating system opened with the application. */
export type OpenedJobFile = {
  blob: Blob
  filename: string
  /** Known on the desktop. */
  sourcePath?: string
}

/** Whoever has more photos than that sends them apart. */
export const MAX_JOB_FILE_SIZE = 200 * 1024 * 1024

export const isJobFileName = (filename: string) => /\.(zvx|zelvano)$/i.test(filename)

/** A ZIP archive, the encrypted container, and the same behind a key in the clear. */
const JOB_FILE_MAGICS = ['PK', 'ZELVANO_ENC', 'ZELVANO_KEY']

export function hasJobFileMagic(bytes: Uint8Array) {
  const start = String.fromCharCode(...bytes.subarray(0, 11))
  return JOB_FILE_MAGICS.some((magic) => start.startsWith(magic))
}

export const jobFileBlob = (bytes: Uint8Array) =>
  new Blob([bytes as Uint8Array<ArrayBuffer>], { type: 'application/octet-stream' })
