/*
 * Checks which mail texts a region, tone and language lead to, and that the translations use the
 * same placeholders as the German texts. Most checks compare with the German set, so a placeholder
 * added there has to be added to the other languages too.
 */
import { describe, expect, it } from 'vitest'
import { getEmailTemplates } from './emailTemplates'

/**
 * The expected paragraphs of the test on tone stand in this same order.
 */
const LANGUAGES = ['de', 'en', 'nl', 'pt', 'es', 'fr', 'it']

/** The placeholders of a text in the order of the alphabet. */
const placeholders = (text: string) => [...new Set(text.match(/\{\w+\}/g))].sort().join(' ')

describe('getEmailTemplates', () => {
  it('writes English for Australia and German where no language fits', () => {
    // The region outweighs the language 'de', and the informal tone changes nothing here, as
    // English has no familiar bodies.
    expect(getEmailTemplates('AU', 'informal', 'de').subjectRechnung).toBe('Invoice {RechnungNr}')
    expect(getEmailTemplates('CH', 'formal', 'xx').subjectRechnung).toBe('Rechnung {RechnungNr}')
    // Every plain object inherits a 'constructor', so a bare lookup would find a function instead
    // of falling back to German.
    expect(getEmailTemplates('CH', 'formal', 'constructor')).toBe(getEmailTemplates('CH'))
  })

  it('has a familiar tone in German and Dutch only', () => {
    const firstParagraph = (language: string) =>
      getEmailTemplates('CH', 'informal', language).bodyRechnung.split('\n\n')[0]
    expect(LANGUAGES.map(firstParagraph)).toEqual([
      '{Anrede}',
      'Dear Sir or Madam',
      '{Anrede}',
      'Prezados senhores,',
      'Estimados señores:',
      'Madame, Monsieur,',
      'Gentili Signore e Signori,',
    ])
    // The familiar tone replaces bodies only; this subject and the footer stay those of the formal
    // set.
    const { subjectPark, footer } = getEmailTemplates('DE')
    expect(getEmailTemplates('DE', 'informal')).toMatchObject({ subjectPark, footer })
  })

  it.each(['nl', 'pt', 'es', 'fr', 'it'])('names in %s what the German mails name', (language) => {
    const german = getEmailTemplates('CH')
    const texts = getEmailTemplates('CH', 'formal', language)
    const keys = Object.keys(german) as (keyof typeof german)[]
    // The invoice body is left out here and held to its own fixed pair of placeholders below.
    for (const key of keys.filter((name) => name !== 'bodyRechnung')) {
      // The key is compared along with the placeholders so that a failure tells which text is
      // wrong.
      expect([key, placeholders(texts[key])]).toEqual([key, placeholders(german[key])])
    }
    expect(placeholders(texts.bodyRechnung)).toBe('{RechnungNr} {Zahlungsfrist}')
  })

  it('signs with name, address and contact on lines of their own', () => {
    // '{PLZ} {Ort}' has to stand exactly like this, because the Australian footer is made by
    // replacing that piece.
    expect(getEmailTemplates('CH').footer).toBe(
      'Freundliche Grüsse\n\n{Vorname} {Nachname}\n\n{Strasse}\n{PLZ} {Ort}\n\n{Telefon}\n{FirmaEmail}\n{Website}',
    )
  })
})
