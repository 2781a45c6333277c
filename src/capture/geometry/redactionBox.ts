import { isSwissOrEmpty } from '../../engine/regions/countries'
import { type BoxOrigin, type Orientation, type Rect, rotateFractionRect, type Turn } from './rects'
import type { RedactionMemory } from './redactionMemory'
import { REDACTION_BOX_VERSIONS } from './redactionMemory'
import { getScanDocumentKind } from './scanOrigin'

const MIN_WIDTH = 0.12
const MIN_HEIGHT = 0.06
/** Beyond the edges of the photo, for a box that was pushed against one. */
const TOLERANCE = 0.002

type RectFault = 'nonfinite' | 'offImage' | 'tooSmall'

/** Why this can be no box over the holder's data; nothing when it can. */
export function validateRedactionRect({ x, y, w, h }: Rect): RectFault | undefined {
  if (![x, y, w, h].every(Number.isFinite)) return 'nonfinite'
  const isInside = Math.min(x, y) >= -TOLERANCE && Math.max(x + w, y + h) <= 1 + TOLERANCE
  if (!isInside) return 'offImage'
  return w < MIN_WIDTH || h < MIN_HEIGHT ? 'tooSmall' : undefined
}

/** Where the holder stands on a document that fills the photo. */
export const defaultRedactionBox = (region: string | undefined): Rect =>
  isSwissOrEmpty(region)
    ? { x: 0.04, y: 0.04, w: 0.42, h: 0.23 }
    : { x: 0.04, y: 0.54, w: 0.3, h: 0.36 }

export type OfferedBox = {
  rect: Rect
  source: 'default' | 'remembered'
  /** Why the remembered one was not taken. */
  rejected?: RectFault | 'portrait' | 'version'
}

export function resolveRedactionBox(
  memory: RedactionMemory,
  region: string | undefined,
  orientation: Orientation,
): OfferedBox {
  const kind = getScanDocumentKind(region)
  const remembered = memory[kind]
  const standard = { rect: defaultRedactionBox(region), source: 'default' } as const
  if (!remembered) return standard
  const { x, y, w, h, o, v } = remembered
  if (orientation === 'portrait' || o !== 'landscape') return { ...standard, rejected: 'portrait' }
  if (v !== REDACTION_BOX_VERSIONS[kind]) return { ...standard, rejected: 'version' }
  const rejected = validateRedactionRect({ x, y, w, h })
  return rejected ? { ...standard, rejected } : { rect: { x, y, w, h }, source: 'remembered' }
}

type TurnedBox = { rect: Rect; origin: BoxOrigin; offered?: OfferedBox }

/** A frame that the system had put on a photo lying on its side was a guess, so it is placed anew. */
export const isGuess = (origin: BoxOrigin, before: Orientation) =>
  origin === 'seed' && before === 'portrait'

export const followTurn = (rect: Rect, origin: BoxOrigin, turn: Turn): TurnedBox => ({
  rect: rotateFractionRect(rect, turn),
  origin: origin === 'user' ? 'user' : 'turned',
})

export function reseedRedactionBox({
  rect,
  origin,
  before,
  turn,
  memory,
  region,
}: {
  rect: Rect
  origin: BoxOrigin
  before: Orientation
  turn: Turn
  memory: RedactionMemory
  region: string | undefined
}): TurnedBox {
  if (!isGuess(origin, before)) return followTurn(rect, origin, turn)
  const offered = resolveRedactionBox(memory, region, 'landscape')
  const isRemembered = offered.source === 'remembered'
  return { rect: offered.rect, origin: isRemembered ? 'user' : 'seed', offered }
}
