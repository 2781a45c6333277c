import { trimmedText } from '../../engine/values'
import type { EstimateRecord } from '../../records/types/estimate'

type Job = Pick<EstimateRecord, 'estimatePayload'>

/** Jobs by make, model and plate, as the names of their folders end. */
export function buildVehicleFolderIndex<Kind extends Job>(jobs: readonly Kind[]) {
  const index = new Map<string, Kind>()
  for (const job of jobs) {
    const { make, model, licensePlate } = job.estimatePayload?.vehicle ?? {}
    const [name, plate] = [`${make ?? ''} ${model ?? ''}`.trim(), trimmedText(licensePlate)]
    if (name && plate) index.set(`${name} - ${plate}`.toLowerCase(), job)
  }
  return index
}

/** "ZH 1" stands in "ZH 12345" too, which is another car. */
const endsThere = (name: string, end: number) => !/[\p{L}\p{N}]/u.test(name.charAt(end))

/** Null when the folder is none of theirs. */
export function matchVehicleFolder<Kind>(folderName: string, index: ReadonlyMap<string, Kind>) {
  const name = folderName.toLowerCase()
  for (const [vehicle, job] of index) {
    const at = name.indexOf(vehicle)
    if (at >= 0 && endsThere(name, at + vehicle.length)) return job
  }
  return null
}
