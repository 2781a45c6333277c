/*
 * Turns constants of the hail and parking engines into short texts, so that the figures follow the
 * engine when a tariff changes. Every entry is a function that takes the decimal sign of the
 * reader's language. Those made by write fix their number when the module loads and leave just the
 * sign open, while the names, the version label and the list of prices ignore it.
 */
import { VORRICHTEN_MAX, VORRICHTEN_PER_PANEL } from '../engine/hail/austrianEngine'
import { BVAT_SURCHARGES } from '../engine/hail/bvatPanel'
import { DEFAULT_TRIAGE_TIERS } from '../engine/hail/hailPricingModes'
import { DEFAULT_VORDRUCKEN_PERCENT } from '../engine/hail/panelAw'
import {
  HAIL_PROFILES,
  SWISS_TARIFF_RULES,
  VFFS_PROFILE_ID,
  ZURICH_PROFILE_ID,
} from '../engine/hail/swissTariffs'
import { lookupUpexTariff } from '../engine/hail/upexPanel'
import { UPEX_TABLE } from '../engine/hail/upexTable'
import { PARK_BVAT_FEATURES, PARK_SIZE_CLASSES } from '../engine/parking/parkCatalogue'
import { defaultParkBvatSettings } from '../engine/parking/parkSettings'
import { getDefaultParkingRate } from '../engine/regions/regions'

/**
 * Rounds to two decimals and drops trailing zeros: 7.5 with ' %' becomes "7,5 %" when the sign is
 * a comma. An undefined value is written as 0.
 */
const write = (value: number | undefined, unit = '') => {
  const text = String(Math.round((value ?? 0) * 100) / 100)
  return (decimalSign: string) => text.replace('.', decimalSign) + unit
}

/**
 * Takes a fraction, not a percentage: 0.07 becomes "7 %", the rounding in write removing the stray
 * digits of 0.07 * 100. Values already in percent go straight to write, or they would come out a
 * hundred times too large.
 */
const percent = (rate: number) => write(rate * 100, ' %')

/** A hood with dents of all sizes, by which the article explains the Belgian table. */
const UPEX_EXAMPLE = { c10: 25, c20: 15, c30: 12, cOver30: 8 }
/**
 * Looked up once, so that the base, the additions and the result quoted below belong to the same
 * example. Its counts add up to 25 + 15 + 12 + 8 = 60 dents, the figure in upexDents.
 */
const upex = lookupUpexTariff(UPEX_TABLE, UPEX_EXAMPLE)
const { aluminium, glue } = UPEX_TABLE.surcharges

const parking = defaultParkBvatSettings()

/** What the tariffs and their tables say. */
export const TARIFF_FIGURES = {
  vffs: () => HAIL_PROFILES[VFFS_PROFILE_ID].name,
  zurich: () => HAIL_PROFILES[ZURICH_PROFILE_ID].name,
  swissLargeDent: write(SWISS_TARIFF_RULES.largeDentFactor),
  swissMetal: percent(SWISS_TARIFF_RULES.aluminiumSurcharge),
  swissGlue: percent(SWISS_TARIFF_RULES.glueTechSurcharge),
  swissPush: write(DEFAULT_VORDRUCKEN_PERCENT, ' %'),
  swissPreparation: write(SWISS_TARIFF_RULES.preparationAW),
  swissPreparationPushed: write(SWISS_TARIFF_RULES.preparationReducedAW),
  swissMaterial: percent(SWISS_TARIFF_RULES.consumablesPercent),
  swissMaterialMax: write(SWISS_TARIFF_RULES.consumablesMax),
  germanMetal: percent(BVAT_SURCHARGES.aluminum.rate),
  germanGlue: percent(BVAT_SURCHARGES.glue.rate),
  germanPush: percent(BVAT_SURCHARGES.pushToPaint.discount),
  austrianPreparation: write(VORRICHTEN_PER_PANEL),
  austrianPreparationMax: write(VORRICHTEN_MAX),
  upexVersion: () => UPEX_TABLE.meta.source.versionLabel,
  upexMetal: write(aluminium.percent, ' %'),
  upexGlue: write(glue.percent, ' %'),
  upexMetalAndGlue: write(aluminium.percent + glue.percent, ' %'),
  upexPush: write(UPEX_TABLE.reductions.ptp.percent, ' %'),
  upexWavy: write(UPEX_TABLE.reductions.voilage.percent, ' %'),
  upexDents10: write(UPEX_EXAMPLE.c10),
  upexDents20: write(UPEX_EXAMPLE.c20),
  upexDents30: write(UPEX_EXAMPLE.c30),
  upexDentsOver30: write(UPEX_EXAMPLE.cOver30),
  upexDents: write(Object.values(UPEX_EXAMPLE).reduce((sum, count) => sum + count)),
  upexBase: write(upex.baseAE),
  upexAdd20: write(upex.add20AE),
  upexAdd30: write(upex.add30AE),
  upexAddOver30: write(upex.addOver30AE),
  upexResult: write(upex.tariffAE),
  triagePrices: () => DEFAULT_TRIAGE_TIERS.map(({ price }) => price).join(' / '),
  parkSmallest: write(PARK_SIZE_CLASSES[0]),
  parkLargest: write(PARK_SIZE_CLASSES.at(-1)),
  parkPreparation: write(parking.prepAwPerPanel),
  parkPreparationMax: write(parking.prepAwCap),
  parkPaint: write(parking.paintReductionPct, ' %'),
  parkEdge: write(PARK_BVAT_FEATURES.find(({ id }) => id === 'KANTE')?.aw),
  parkRate: write(getDefaultParkingRate('CH')),
} satisfies { [name: string]: (decimalSign: string) => string }
