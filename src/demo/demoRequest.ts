import { REGIONS } from '../engine/regions/regions'
import type { RegionCode } from '../engine/types'
import { isRecord } from '../engine/values'
import { parseJsonOrNull } from '../utils/json'
import { sessionNote } from '../utils/sessionNote'

const request = sessionNote('_zelvano_demo')

export type DemoRequest = {
  region: RegionCode
  /** When all that was stored here was saved elsewhere. */
  savedAt: string
}

/** The next start of this window loads the demo data, before anything else can write. */
export const requestDemo = (wish: DemoRequest) => request.leave(JSON.stringify(wish))

export function takeDemoRequest(): DemoRequest | undefined {
  const wish = parseJsonOrNull(request.take() ?? '')
  const { region: wanted, savedAt } = isRecord(wish) ? wish : {}
  const region = (Object.keys(REGIONS) as RegionCode[]).find((code) => code === wanted)
  return region && typeof savedAt === 'string' ? { region, savedAt } : undefined
}
