import { isRecord } from '../../engine/values'

/** For files that may leave the house: the key opens what was handed over to another workshop. */
export function withoutTransferKey<Row extends object>(row: Row): Row {
  if (!('transferredTo' in row) || !isRecord(row.transferredTo)) return row
  const { encryptionKey, ...transferredTo } = row.transferredTo
  return { ...row, transferredTo }
}
