import type { Size } from '../geometry/rects'
import { validateRedactionRect } from '../geometry/redactionBox'
import {
  clearRedactionBox,
  REDACTION_BOX_VERSIONS,
  type RedactionMemory,
  type RememberedBox,
  readRedactionBoxes,
  saveRedactionBox,
} from '../geometry/redactionMemory'
import { getScanDocumentKind, type ScanDocumentKind } from '../geometry/scanOrigin'
import { type Frames, isOnSide } from './frames'

/** What the other layout held before this dialog has changed it. */
export type BoxUndo = { kind: ScanDocumentKind; earlier: RememberedBox | undefined }

function restore({ kind, earlier }: BoxUndo) {
  if (earlier) saveRedactionBox(kind, earlier)
  else clearRedactionBox(kind)
}

/**
 * Keeps the place of the red box for the next document. Whoever corrects the origin and scans again
 * has placed one box, not two: so only the last layout keeps it.
 */
export function rememberBox(
  { box, isBoxPlaced }: Frames,
  region: string | undefined,
  photo: Size,
  undo: BoxUndo | undefined,
): { memory: RedactionMemory; undo: BoxUndo | undefined } {
  const isWorthIt = box && isBoxPlaced && !isOnSide(photo) && !validateRedactionRect(box.rect)
  if (!isWorthIt) return { memory: readRedactionBoxes(), undo }
  const kind = getScanDocumentKind(region)
  const isOther = undo && undo.kind !== kind
  if (isOther) restore(undo)
  const kept = undo && !isOther ? undo : { kind, earlier: readRedactionBoxes()[kind] }
  const v = REDACTION_BOX_VERSIONS[kind]
  saveRedactionBox(kind, { ...box.rect, o: 'landscape', v, at: Date.now() })
  return { memory: readRedactionBoxes(), undo: kept }
}
