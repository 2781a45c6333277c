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
])('"%s" leads to one place alone, in every language', (query, articleId) => {
  for (const hits of search(query))
    expect(hits.map(({ articleIds }) => articleIds)).toEqual([[articleId]])
})

it.each([
  ['VFFS', 'estimates-hail'],
  ['UPEX', 'estimates-upex'],
  ['SilverDAT', 'estimates-docimport'],
  ['Infomaniak', 'estimates-scanner'],
  ['Safari', 'estimates-photos'],
])('of the jobs, "%s" opens its own article', (query, articleId) => {
  for (const hits of search(query)) {
    const jobs = hits.find(({ section }) => section.id === 'estimates')
    expect(jobs?.articleIds).toEqual([articleId])
  }
})
