import type { RegionCode } from '../../src/engine/types'
import type { CustomerRecord } from '../../src/records/types/customer'
import type { JobPayload, Vehicle } from '../../src/records/types/estimate'
import type { InsurerRecord } from '../../src/records/types/insurer'
import type { AppSettings } from '../../src/records/types/settings'
import type { SubcontractorRecord } from '../../src/records/types/subcontractor'

/** Nobody writes them: they name a picture that is put in when the set is loaded. */
export const picture = (name: string) => `picture:${name}`

/** Of a customer by his place in the list; 0 is the owner of the workshop. */
export const signaturePicture = (region: string, place: number) => `signature${region}${place}.png`

/** The cars on the photos. The third has no picture of a detail. */
export type Car = 1 | 2 | 3 | 4 | 5

export type DemoJob = {
  /** Place in the list of customers, from 1. */
  customer: number
  car: Car
  vehicle: Vehicle
  entries: JobPayload
  selbstbehalt?: number
  /** What is entered a day or two later. */
  later?: JobPayload
}

/** What differs by region. The days of all stories are the same everywhere. */
export type Business = {
  region: RegionCode
  settings: AppSettings
  customers: CustomerRecord[]
  insurers: InsurerRecord[]
  subcontractors: SubcontractorRecord[]
  /** By the number of the story. */
  jobs: { readonly [story: number]: DemoJob }
  texts: {
    photoBefore: string
    photoDetail: (isParking: boolean) => string
    appointmentMoved: string
    carEmptied: string
    unsureAboutGlue: string
    acceptedByMail: string
    wrongVehicle: string
    workOrder: string
    fuelLevel: string
  }
}
