import { describe, expect, it } from 'vitest'
import { SWISS_TARIFF_RULES } from '../engine/hail/swissTariffs'
import { germanTexts } from './de'
import type { TextKey } from './types'
import { LANGUAGE_NAMES, PDF_FULL_LABELS, UI_TEXTS } from './uiTexts'

const languages = Object.entries(UI_TEXTS)
const keys = Object.keys(germanTexts) as TextKey[]

function placeholders(text: string) {
  return [...new Set(text.match(/\{[^{}]+\}/g))].sort().join()
}

/** Stored names are found again by their text, so within a list no text may stand for two keys. */
const PART_LISTS: Record<string, TextKey[]> = {
  'damaged parts': keys.filter((key) => /^part[A-Z]/.test(key) && !key.startsWith('partSide')),
  'removal parts': keys.filter((key) => /^demontagePart[A-Z]/.test(key)),
  'outside services': keys.filter((key) =>
    /^fremdleistung(Lackier|Spengler|Mechanik|Folier)$/.test(key),
  ),
}

describe.each(languages)('the texts in "%s"', (language, table) => {
  // A language in translation still spreads another one below its own texts. Once that spread is
  // gone, a key it lacks is found here.
  it('have the keys of the German texts, no more and no fewer', () => {
    expect(Object.keys(table).sort()).toEqual([...keys].sort())
  })

  it('are not empty and keep the placeholders of the German text', () => {
    const faults = keys.filter(
      (key) => !table[key]?.trim() || placeholders(table[key]) !== placeholders(germanTexts[key]),
    )
    expect(faults).toEqual([])
  })

  it('hold no character that looks like a blank or markup', () => {
    expect(keys.filter((key) => /[\u00a0\u202f\u2009]|&[a-z]+;/.test(table[key]))).toEqual([])
  })

  it('have the form that their readers rely on', () => {
    const beginWithBlank = ['created', 'rentalAutoBilledToastSuffix', 'rentalAutoBillExtraHint']
    expect(beginWithBlank.filter((key) => !/^ \S/.test(table[key as TextKey]))).toEqual([])
    expect(table.parkSmartSettingsRepairTierTemplate).toMatch(/=$/)
    // The history maps these titles back to the dunning levels.
    const levels = [table.statusZahlungserinnerung, table.status1Mahnung, table.status2Mahnung]
    expect(new Set(levels).size).toBe(3)
  })

  it('name every stored part and damage in full', () => {
    const labels = PDF_FULL_LABELS[language as keyof typeof PDF_FULL_LABELS]
    const missing = Object.keys(PDF_FULL_LABELS.de).filter((name) => !labels[name])
    expect(missing).toEqual([])
  })
})

it('every surcharge of the Swiss tariffs has its name', () => {
  expect(keys).toEqual(expect.arrayContaining([...SWISS_TARIFF_RULES.surchargeOrder]))
})

it.each(Object.entries(PART_LISTS))('no name among the %s stands for two keys', (_, list) => {
  const keyOfName = new Map<string, TextKey>()
  const clashes: string[] = []
  for (const [, table] of languages)
    for (const key of list) {
      const known = keyOfName.get(table[key]) ?? key
      if (known !== key) clashes.push(`${table[key]}: ${known}, ${key}`)
      keyOfName.set(table[key], key)
    }
  expect(list.length).toBeGreaterThan(3)
  expect(clashes).toEqual([])
})

it('lists the languages in one order', () => {
  const order = ['de', 'fr', 'it', 'en', 'nl', 'pt', 'es']
  for (const table of [LANGUAGE_NAMES, UI_TEXTS, PDF_FULL_LABELS])
    expect(Object.keys(table)).toEqual(order)
})

it('spells out a part that was stored in another language', () => {
  expect(PDF_FULL_LABELS.nl.Turret).toBe('Dak')
})
