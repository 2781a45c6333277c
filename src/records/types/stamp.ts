/** Customers, insurers, subcontractors and principals carry number ids in older and demo rows. */
export type PartyId = string | number

/**
 * Version and writer. Where merging had to decide, a value stands with a later version than the one under
 * which it was entered: that one comes last.
 */
export type PartChange = [version: number, writer: string, enteredAt?: number]

/** By which two copies of a record become one: who changed what, and who has seen it. */
export type RecordStamps = {
  /** That of the record when they were written. */
  version: number
  /** Of each writer the newest version that is in this copy. */
  seen: { [writer: string]: number }
  /** The last change; the empty name stands for all parts without a line. */
  changes: { [part: string]: PartChange }
  /** Earlier releases leave it out, so that it tells who wrote the record last. */
  form?: number
}

/**
 * When each field of a row of the address book was changed last; the empty name stands for all fields
 * without a line. `at` is the `updatedAt` of the row that they belong to.
 */
export type RowTimes = { at: number; [field: string]: number }

/** What the repository writes on every save. */
export type RecordStamp = {
  createdAt?: string
  updatedAt?: string
  /** One above the larger of the stored and the saved version. */
  version?: number
  lastEditedByDeviceId?: string
  stamps?: RecordStamps
}

/** What the work folder holds of a record in print. */
export type WrittenFiles = {
  /** One more with each change: of two lists the later one counts. */
  change: number
  /** By their names, each with a text that changes with what it was made of. */
  files: { [filename: string]: string }
}

/** How a person signed: PNG data URL of the drawing, the typed name, or not at all. */
export type SignatureType = 'canvas' | 'typed' | 'none'

/** The workshop's own signature, copied from the settings when a document is signed. */
export type OperatorSignature = {
  operatorSignature?: string
  operatorSignatureType?: 'canvas' | 'typed'
  operatorSignedBy?: string
}
