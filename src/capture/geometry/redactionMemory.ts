import { isFiniteNumber, isRecord } from '../../engine/values'
import {
  readLocalStorage,
  removeFromLocalStorage,
  setLocalStorageSafe,
} from '../../storage/safeLocalStorage'
import { parseJsonOrNull } from '../../utils/json'
import type { Orientation, Rect } from './rects'
import type { ScanDocumentKind } from './scanOrigin'

/** Where the user put the red box last, as fractions of the photo. */
export type RememberedBox = Rect & {
  /** How the photo lay then. */
  o: Orientation
  v: number
  /** Milliseconds since 1970 */
  at: number
}

export type RedactionMemory = { [Kind in ScanDocumentKind]?: RememberedBox }

const STORAGE_KEY = 'xqb_pdr_docscan_redactbox'

/** Raised when the standard box moves: a box remembered before was placed by the old one. */
export const REDACTION_BOX_VERSIONS: { [Kind in ScanDocumentKind]: number } = {
  'ch-fz': 3,
  'eu-zb': 2,
}

const KINDS = Object.keys(REDACTION_BOX_VERSIONS) as ScanDocumentKind[]

function isCurrentBox(kind: ScanDocumentKind, box: unknown): box is RememberedBox {
  if (!isRecord(box)) return false
  return (
    [box.x, box.y, box.w, box.h, box.at].every(isFiniteNumber) &&
    (box.o === 'landscape' || box.o === 'portrait') &&
    box.v === REDACTION_BOX_VERSIONS[kind]
  )
}

export function readRedactionBoxes(): RedactionMemory {
  const stored = parseJsonOrNull(readLocalStorage(STORAGE_KEY) ?? '')
  if (!isRecord(stored)) return {}
  const current = KINDS.filter((kind) => isCurrentBox(kind, stored[kind]))
  return Object.fromEntries(current.map((kind) => [kind, stored[kind]]))
}

/** A full storage only costs the user another placing. */
function write(boxes: RedactionMemory) {
  if (Object.keys(boxes).length === 0) removeFromLocalStorage(STORAGE_KEY)
  else setLocalStorageSafe(STORAGE_KEY, JSON.stringify(boxes))
}

export const saveRedactionBox = (kind: ScanDocumentKind, box: RememberedBox) =>
  write({ ...readRedactionBoxes(), [kind]: box })

/** Without a kind, both are forgotten. */
export function clearRedactionBox(kind?: ScanDocumentKind) {
  const { [kind ?? 'ch-fz']: _forgotten, ...rest } = readRedactionBoxes()
  write(kind ? rest : {})
}

/** When the newest one was remembered. */
export function getRedactionBoxSavedAt(): number | null {
  const times = Object.values(readRedactionBoxes()).map(({ at }) => at)
  return times.length > 0 ? Math.max(...times) : null
}
