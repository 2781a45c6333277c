import { expect, it } from 'vitest'
import { de } from '../locales/de'
import { en } from '../locales/en'
import { findHelp } from './findHelp'
import * as german from './helpContent-de'
import * as english from './helpContent-en'

const CONTENTS = [
  [german.getHelpContent(), de.t],
  [english.getHelpContent(), en.t],
] as const

const search = (query: string) => CONTENTS.map(([sections, t]) => findHelp(sections, query, t))

it.each([
  ['bexio', 'addressbook-contacts-import'],
  ['Mobiliar', 'addressbook-insurances'],
  ['GoBD', 'audit-retention'],
  ['TWINT', 'invoices-quittung'],
  ['README', 'moredocs-jobpackage'],
  ['Tailscale', 'settings-webdav-tailscale'],
])('"%s" leads to one place alone, in every language', (query, articleId) => {
  for (const hits of search(query))
    expect(hits.map(({ articleIds }) => articleIds)).toEqual([[articleId]])
})

it.each([
  ['VFFS', 'estimates', 'estimates-hail'],
  ['UPEX', 'estimates', 'estimates-upex'],
  ['SilverDAT', 'estimates', 'estimates-docimport'],
  ['Infomaniak', 'estimates', 'estimates-scanner'],
  ['Safari', 'estimates', 'estimates-photos'],
  ['VFFS', 'settings', 'settings-swiss-hail-currency'],
  ['DATEV', 'payments', 'invoices-zugferd'],
  ['DATEV', 'data', 'data-export'],
])('"%s" opens one article of %s', (query, sectionId, articleId) => {
  for (const hits of search(query)) {
    const hit = hits.find(({ section }) => section.id === sectionId)
    expect(hit?.articleIds).toEqual([articleId])
  }
})
