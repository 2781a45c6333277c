/** A replacement car that the business lends. */
export type FleetVehicle = {
  id: string
  make?: string
  model?: string
  /** An agreement's car is found again by it. */
  plate?: string
  colour?: string
  /** Including VAT. */
  dailyRateGross?: number
}

export type RentalExcess = {
  haftpflicht?: number
  neulenker?: number
  under25?: number
  vollkasko?: number
}

export type RentalIncluded = {
  unlimitedKm?: boolean
  haftpflicht?: boolean
  vollkasko?: boolean
  insassen?: boolean
  assistance?: boolean
}

export type RentalCarSettings = {
  enabled?: boolean
  vehicles?: FleetVehicle[]
  terms?: string
  termsTitle?: string
  excess?: RentalExcess
  included?: RentalIncluded
  invoiceIntro?: string
  invoiceClosing?: string
  emailSubject?: string
  emailBody?: string
}
