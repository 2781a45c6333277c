import { joinBytes } from './joinBytes'

/** One file in the archive. */
export interface ZipEntry {
  name: Uint8Array
  isStored: boolean
  offset: number
  crc: number
  size: number
  packedSize: number
}

const MOST = 0xffffffff
const MOST_ENTRIES = 0xffff

/** Sizes of 64 bits, where 32 are not enough. */
const LARGE_SIZES = 0x0001
/** Fills the room that was kept free for them. */
const SPARE_ROOM = 0xa220
const SPARE_SIGNATURE = 0xa028

/** As a Unix system writes it, a file that its owner may change: others read names as of MS-DOS. */
const MADE_BY = 0x032d
const PERMISSIONS = 0o100644 * 0x10000

const u16 = (...values: number[]) => new Uint8Array(Uint16Array.from(values).buffer)
const u32 = (...values: number[]) => new Uint8Array(Uint32Array.from(values).buffer)
const u64 = (...values: number[]) => new Uint8Array(BigUint64Array.from(values.map(BigInt)).buffer)

const isLarge = ({ size, packedSize }: ZipEntry) => Math.max(size, packedSize) >= MOST

const dayOf = (date: Date) =>
  ((date.getFullYear() - 1980) << 9) | ((date.getMonth() + 1) << 5) | date.getDate()
const timeOf = (date: Date) =>
  (date.getHours() << 11) | (date.getMinutes() << 5) | (date.getSeconds() >> 1)

function describe(entry: ZipEntry, writtenAt: Date, needsLarge: boolean) {
  const { crc, size, packedSize, name, isStored } = entry
  const sizes = isLarge(entry) ? [MOST, MOST] : [packedSize, size]
  const namesAreUtf8 = 0x0800
  return [
    u16(needsLarge ? 45 : 20, namesAreUtf8, isStored ? 0 : 8, timeOf(writtenAt), dayOf(writtenAt)),
    u32(crc, ...sizes),
    u16(name.length),
  ]
}

/** Stands before the bytes of an entry. Its length doesn't depend on their number. */
export function zipHeader(entry: ZipEntry, writtenAt: Date) {
  const room = isLarge(entry)
    ? [u16(LARGE_SIZES, 16), u64(entry.size, entry.packedSize)]
    : [u16(SPARE_ROOM, 16, SPARE_SIGNATURE), new Uint8Array(14)]
  const parts = describe(entry, writtenAt, isLarge(entry))
  return joinBytes([u32(0x04034b50), ...parts, u16(20), entry.name, ...room])
}

function listed(entry: ZipEntry, writtenAt: Date) {
  const { size, packedSize, offset, name } = entry
  const large = [...(isLarge(entry) ? [size, packedSize] : []), ...(offset >= MOST ? [offset] : [])]
  const room = large.length > 0 ? [u16(LARGE_SIZES, 8 * large.length), u64(...large)] : []
  const extra = joinBytes(room)
  return [
    u32(0x02014b50),
    u16(MADE_BY),
    ...describe(entry, writtenAt, large.length > 0),
    u16(extra.length, 0, 0, 0),
    u32(PERMISSIONS, Math.min(offset, MOST)),
    name,
    extra,
  ]
}

/** The list of all entries, which ends the archive. */
export function zipList(entries: readonly ZipEntry[], offset: number, writtenAt: Date) {
  const list = joinBytes(entries.flatMap((entry) => listed(entry, writtenAt)))
  const count = entries.length
  const needsLarge = count >= MOST_ENTRIES || offset + list.length >= MOST
  const large = [
    u32(0x06064b50),
    u64(44),
    u16(45, 45),
    u32(0, 0),
    u64(count, count, list.length, offset),
    u32(0x07064b50, 0),
    u64(offset + list.length),
    u32(1),
  ]
  const shown = Math.min(count, MOST_ENTRIES)
  return joinBytes([
    list,
    ...(needsLarge ? large : []),
    u32(0x06054b50),
    u16(0, 0, shown, shown),
    u32(Math.min(list.length, MOST), Math.min(offset, MOST)),
    u16(0),
  ])
}
