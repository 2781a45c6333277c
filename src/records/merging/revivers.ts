import type { Tombstone } from '../types/tombstone'
import type { StampedRow } from './mergeCopies'
import { readStamps } from './stamps'

const REVIVER = 'restore-'

/** Has never written anything else. */
export const newReviver = () => REVIVER + crypto.randomUUID().slice(0, 8)

/** Whether somebody brought it back who knew that it was deleted. */
export const isRevived = (row: StampedRow, { seen = {} }: Tombstone) =>
  Object.keys(readStamps(row).seen).some(
    (writer) => writer.startsWith(REVIVER) && !(writer in seen),
  )
