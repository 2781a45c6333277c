import { expect, it } from 'vitest'
import { de } from '../locales/de'
import { en } from '../locales/en'
import { chooseHit, findHelp } from './findHelp'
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
  ['ctrl+K', 'documents-search'],
])('"%s" leads to one place alone, in every language', (query, articleId) => {
  for (const hits of search(query))
    expect(hits.map(({ articleIds }) => articleIds)).toEqual([[articleId]])
})

it.each([
  ['demo', 'start', 'start-demo'],
  ['delegation', 'dashboard', 'dashboard-actions'],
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

it.each([
  ['Kunde zahlt nicht', 'customer does not pay', 'invoices-dunning'],
  ['Versicherung zahlt weniger', 'insurer pays less', 'invoices-payment'],
  ['drei Autos eine Rechnung', 'three cars one invoice', 'invoices-batch'],
  ['Rechnung erstellen', 'create invoice', 'invoices-create'],
  ['Rechnung falsch', 'wrong invoice', 'invoices-regions'],
  ['Rechnung verloren', 'lost invoice', 'invoices-copy'],
  ['Nummer fehlt', 'missing number', 'invoices-draft-issue'],
  ['E-Rechnung', 'e-invoice', 'invoices-zugferd'],
  ['drucken', 'print', 'pdf-print'],
  ['E-Mail geht nicht', 'email not working', 'pdf-email-send'],
  ['Fotos vom Handy', 'photos from phone', 'estimates-photos'],
])('"%s" and "%s" open the article that answers', (inGerman, inEnglish, articleId) => {
  const queries = [inGerman, inEnglish]
  const opened = CONTENTS.map(([sections, t], index) => {
    const query = queries[index] ?? ''
    return chooseHit(findHelp(sections, query, t), query)?.articleIds?.[0]
  })
  expect(opened).toEqual([articleId, articleId])
})
