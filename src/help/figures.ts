import { REGIONS } from '../engine/regions/regions'
import type { RegionCode } from '../engine/types'

const vatRate = (region: RegionCode) => (decimalSign: string) =>
  `${String(Math.round(REGIONS[region].vat.rate * 1000) / 10).replace('.', decimalSign)} %`

/** What the program knows is never typed into an article, where it would grow old unseen. */
export const HELP_FIGURES = {
  vatCH: vatRate('CH'),
  vatDE: vatRate('DE'),
  vatAT: vatRate('AT'),
  vatBE: vatRate('BE'),
  vatNL: vatRate('NL'),
  vatIT: vatRate('IT'),
  vatAU: vatRate('AU'),
} satisfies { [name: string]: (decimalSign: string) => string }

export type HelpFigure = keyof typeof HELP_FIGURES
