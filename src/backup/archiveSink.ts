/** Where the entries of a backup go, one after the other. */
export type BackupArchiveSink = {
  addText: (path: string, text: string) => Promise<void>
  addBinary: (path: string, bytes: Uint8Array<ArrayBuffer>) => Promise<void>
  /** Of a file in the work folder. One that is gone leaves no entry. */
  addPhotoFromVault: (path: string, vaultRelativePath: string) => Promise<{ missing?: boolean }>
  /** A piece of an entry that is too long for one text; the last one closes it. */
  addTextChunk: (path: string, text: string, isFinal: boolean) => Promise<void>
}
