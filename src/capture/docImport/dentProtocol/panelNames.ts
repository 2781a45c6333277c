/*
 * Maps printed panel names to panel ids and reads the marks printed beside them. Names are
 * normalized before the lookup, so spelling with umlauts, small letters or marks makes no
 * difference.
 */
import { ownEntry } from '../../../engine/values'
import type { ImportedMarker } from '../documentTypes'

/** As a dent protocol prints them, without marks, umlauts and small letters. */
export const DELLENPROTOKOLL_PANELS = {
  MOTORHAUBE: 'hood',
  'KOTFLUEGEL LINKS': 'fenderFL',
  'KOTFLUEGEL RECHTS': 'fenderFR',
  'TUER VORNE LINKS': 'doorFL',
  'TUER HINTEN LINKS': 'doorRL',
  'TUER VORNE RECHTS': 'doorFR',
  'TUER HINTEN RECHTS': 'doorRR',
  DACH: 'roof',
  'SEITENWAND LINKS': 'quarterPanelL',
  'SEITENWAND RECHTS': 'quarterPanelR',
  'DACHHOLM LINKS': 'roofRailL',
  'DACHHOLM RECHTS': 'roofRailR',
  'HECKKLAPPE OBEN': 'trunkUpper',
  'HECKKLAPPE UNTEN': 'trunkLower',
}

/**
 * These have no "g" flag on purpose of reuse: with it, test() would remember its position and
 * could miss a mark in the next name.
 */
const MARKERS: { [Marker in ImportedMarker]: RegExp } = {
  aluminium: /\(A\)/i,
  glueTech: /\(K\)/i,
  vordrucken: /\(VD\)/i,
}

const ANY_MARKER = /\((?:A|K|VD)\)|\*/gi

/**
 * The marks have to go first. "Dach (A)(K)" becomes "DACH", but once the brackets were replaced by
 * spaces it would read "DACH A K" and match no key.
 */
const normalizeName = (printed: string) =>
  printed
    .replace(ANY_MARKER, ' ')
    .toUpperCase()
    .replaceAll('Ä', 'AE')
    .replaceAll('Ö', 'OE')
    .replaceAll('Ü', 'UE')
    .replaceAll('ß', 'SS')
    .replace(/[^A-Z0-9]+/g, ' ')
    .trim()

export const findPanelId = (printed: string): string | undefined =>
  ownEntry(DELLENPROTOKOLL_PANELS, normalizeName(printed))

export const readMarkers = (printed: string): { [Marker in ImportedMarker]?: true } =>
  Object.fromEntries(
    Object.entries(MARKERS)
      .filter(([, mark]) => mark.test(printed))
      .map(([marker]) => [marker, true]),
  )
