/*
 * Checks the footer, the fact list and a whole document by rendering them to static markup,
 * without mounting anything. The footer cases go through linesOf, which reduces the markup to its
 * visible lines, while the document is parsed again so that elements and text can be told apart.
 */
import { renderToStaticMarkup } from 'react-dom/server'
import { expect, test } from 'vitest'
import { de } from '../../locales/de'
import type { AppSettings } from '../../records/types/settings'
import { CompanyFooter } from './CompanyFooter'
import { FactList } from './FactList'
import { FIT_SCRIPT } from './fitScript'
import { Logo } from './Logo'
import { Page } from './Page'
import { renderDocument } from './renderDocument'

const texts = { ...de, locale: 'de' } as const
const NUMBER = 'CHE-123.456.789'
/**
 * The account name differs from the company only in case and spaces, and there is no BSB or
 * account number, so no bank line may show up in the cases built on this.
 */
const AU = { region: 'AU', company: 'Dent Co', abnNumber: '51', accountName: ' DENT co ' }

/**
 * Tags become line breaks, so headings and joined lines end up in one flat list in the order of
 * the columns. Entities stay encoded.
 */
const linesOf = (settings: AppSettings, customerCountry?: string) =>
  renderToStaticMarkup(
    <CompanyFooter settings={settings} texts={texts} customerCountry={customerCountry} />,
  )
    .replace(/<[^>]+>/g, '\n')
    .split('\n')
    .filter(Boolean)

// The joined word keeps its label because the pattern wants a word boundary before MWST, and
// between "9" and "M" there is none. "Rechtliches" comes first as the heading of its column; the
// Australian cases have none, and a Dutch business without numbers loses it along with the text.
test.each<[string, AppSettings, string[]]>([
  ['a number', { vatNumber: NUMBER }, ['Rechtliches', `${NUMBER} MwSt`]],
  ['a number with its word', { vatNumber: `${NUMBER} MWST` }, ['Rechtliches', `${NUMBER} MWST`]],
  ['a joined word', { vatNumber: `${NUMBER}MWST` }, ['Rechtliches', `${NUMBER}MWST MwSt`]],
  [
    'no Swiss VAT',
    { mwstPflichtig: false, uidNumber: 'CHE-1' },
    ['Rechtliches', de.t.pdfKeineMwstPflicht, 'UID: CHE-1'],
  ],
  [
    'a small German business',
    { region: 'DE', mwstPflichtig: false, steuernummer: '12/3' },
    ['Rechtliches', expect.stringContaining('§ 19 UStG'), 'St.-Nr. 12/3'],
  ],
  ['a Dutch business without numbers', { region: 'NL' }, []],
  [
    'a Dutch business',
    { region: 'NL', vatNumber: 'NL1', companyRegisterNumber: ' 7 ' },
    ['Rechtliches', 'Btw-id: NL1', 'KvK: 7'],
  ],
  [
    'an Australian business',
    { ...AU, abnNumber: '51824753556' },
    ['Dent Co', 'ABN: 51 824 753 556'],
  ],
  ['one without GST', { ...AU, mwstPflichtig: false }, ['Dent Co', 'ABN: 51', de.t.pdfNoGst]],
  [
    'a small Belgian business',
    { region: 'BE', mwstPflichtig: false, vatNumber: 'BE0123456789' },
    ['Rechtliches', expect.anything(), expect.stringContaining('BE0123456789')],
  ],
  [
    'another account name',
    { region: 'AU', accountName: 'Jo', bsbNumber: '064123' },
    ['Account name Jo', 'BSB: 064-123'],
  ],
])('the footer tells what the law wants: %s', (_, settings, lines) => {
  // The whole list is compared, so a surplus line or another order fails too.
  expect(linesOf(settings)).toEqual(lines)
})

// The region stays CH throughout. Without a customer's country no country line is expected, and a
// country may be typed as a name or as a code.
test.each([
  ['CH', undefined, []],
  ['Schweiz', 'DE', ['Schweiz']],
  ['DE', 'CH', ['Deutschland']],
])('the footer of a business in %s for a customer in %s', (country, customer, lines) => {
  expect(linesOf({ region: 'CH', country }, customer)).toEqual(lines)
})

test('typed text stands there as it is, and no setting reaches the styles', () => {
  // Holds a tag, an ampersand and both kinds of quotes, so that it would break out of text or an
  // attribute if it weren't escaped.
  const typed = `<img src=x onerror=alert(1)>&"'`
  const settings = { company: typed, logo: 'data:image/png;base64,AA==' }
  // The cast gets a string past the type, as stored settings might hold one.
  const logoMaxHeight = '9px;background:url(//x)' as unknown as number
  const html = renderDocument({
    title: typed,
    kind: 'report',
    footer: <CompanyFooter settings={settings} texts={texts} />,
    pages: (
      <Page>
        <Logo settings={{ ...settings, logoMaxHeight }} />
        <FactList title={typed} facts={[{ label: 'Firma', value: typed }]} />
      </Page>
    ),
  })
  // No language is given, so the document falls back to German.
  expect(html).toMatch(/^<!doctype html><html lang="de">/i)
  const page = new DOMParser().parseFromString(html, 'text/html')
  expect(page.title).toBe(typed)
  // The policy of the page lets no other script run.
  expect([...page.scripts].map(({ text }) => text)).toEqual([FIT_SCRIPT])
  // Parsing undoes the escaping, so the text must come back exactly as typed.
  expect(page.querySelector('dd')?.textContent).toBe(typed)
  // The one image is the logo; a second would mean that the typed tag had become an element.
  expect(page.querySelectorAll('img')).toHaveLength(1)
  // The unusable height gives way to the default of 100, and nothing of the string is left in the
  // style.
  expect(page.querySelector('img')?.getAttribute('style')).toBe('max-height:100px')
})

test('a heading never stands without facts', () => {
  // A lone space counts as empty, so the section is dropped together with its title.
  const facts = [{ label: 'Marke', value: ' ' }]
  expect(renderToStaticMarkup(<FactList title="Fahrzeugdaten" facts={facts} />)).toBe('')
})
