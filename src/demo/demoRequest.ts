import { REGIONS } from '../engine/regions/regions'
import type { RegionCode } from '../engine/types'
import { sessionNote } from '../utils/sessionNote'

const request = sessionNote('_zelvano_demo')

/** The next start of this window loads the demo data, before anything else can write. */
export const requestDemo = (region: RegionCode) => request.leave(region)

export function takeDemoRequest() {
  const region = request.take()
  return (Object.keys(REGIONS) as RegionCode[]).find((code) => code === region)
}
