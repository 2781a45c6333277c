import type { Maybe, Texts } from '../types'
import { isFiniteNumber, isRecord, ownEntry, sanitizeObjectArray } from '../values'
import {
  DEFAULT_DENT_SERVICES,
  DEFAULT_DENT_SIZE_PRICES,
  DEFAULT_DEPTH_SURCHARGES,
  DEFAULT_OTHER_SURCHARGES,
  DEFAULT_RR_CATALOGUE,
  DEFAULT_RR_RATE,
  type DentService,
  type DentSurcharge,
  type RrEntry,
} from './dentTableDefaults'
import { pickModeSettings } from './parkSettings'

export const MAX_RR_CATALOGUE_ITEMS = 50

export type DentTableSettings = {
  /** Price of one dent by its size in cm. */
  sizeTable: { [sizeCm: string]: number }
  depthSurcharges: DentSurcharge[]
  otherSurcharges: DentSurcharge[]
  rrRate: number
  rrCatalogue: RrEntry[]
  services: DentService[]
}

export type DentTableSource = { parkDentTableSettings?: Maybe<Partial<DentTableSettings>> }

export function defaultParkDentTableSettings(): DentTableSettings {
  return {
    sizeTable: { ...DEFAULT_DENT_SIZE_PRICES },
    depthSurcharges: copyEntries(DEFAULT_DEPTH_SURCHARGES),
    otherSurcharges: copyEntries(DEFAULT_OTHER_SURCHARGES),
    rrRate: DEFAULT_RR_RATE,
    rrCatalogue: copyEntries(DEFAULT_RR_CATALOGUE),
    services: copyEntries(DEFAULT_DENT_SERVICES),
  }
}

function copyEntries<T extends object>(entries: readonly T[]): T[] {
  return entries.map((entry) => ({ ...entry }))
}

/** An empty list in the override empties that catalogue. Fields of later releases stay. */
export function resolveParkDentTableSettings(source: Maybe<DentTableSource>): DentTableSettings {
  const defaults = defaultParkDentTableSettings()
  const override = source?.parkDentTableSettings
  if (!isRecord(override)) return defaults
  return {
    ...override,
    sizeTable: { ...defaults.sizeTable, ...override.sizeTable },
    depthSurcharges: sanitizeObjectArray(override.depthSurcharges, defaults.depthSurcharges),
    otherSurcharges: sanitizeObjectArray(override.otherSurcharges, defaults.otherSurcharges),
    rrRate: isFiniteNumber(override.rrRate) ? override.rrRate : defaults.rrRate,
    rrCatalogue: sanitizeObjectArray(override.rrCatalogue, defaults.rrCatalogue),
    services: sanitizeObjectArray(override.services, defaults.services),
  }
}

export function resolveEffectiveParkDentTableSettings(
  pinned: DentTableSource['parkDentTableSettings'],
  userSettings: Maybe<DentTableSource>,
  isStoredJob: boolean,
): DentTableSettings {
  const current = userSettings?.parkDentTableSettings
  const parkDentTableSettings = pickModeSettings(pinned, current, isStoredJob)
  return resolveParkDentTableSettings({ parkDentTableSettings })
}

const DEFAULT_LABELS = new Map(
  [
    ...DEFAULT_DEPTH_SURCHARGES,
    ...DEFAULT_OTHER_SURCHARGES,
    ...DEFAULT_RR_CATALOGUE,
    ...DEFAULT_DENT_SERVICES,
  ].map(({ id, label }) => [id, label]),
)

/** Translates an entry that still has its English default label; renamed entries stay as they are. */
export function localizeDentTableLabel(id: string, label: string, texts: Texts): string {
  if (!label || DEFAULT_LABELS.get(id) !== label) return label
  const words = id.split('-').map((word) => word.charAt(0).toUpperCase() + word.slice(1))
  return ownEntry(texts, `dentLbl${words.join('')}`) || label
}
