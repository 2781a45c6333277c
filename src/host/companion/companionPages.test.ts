/*
 * Checks that the pages use the given words and that markup inside those words stays text, in the
 * HTML as well as in the script.
 */
import { expect, test } from 'vitest'
import { phone } from '../../locales/fr/phone'
import { companionPagesFor } from './companionPages'

test('the phone reads the language of the application, whatever its texts hold', () => {
  const { capture, ping } = companionPagesFor('Tablet', {
    ...phone,
    phoneSave: '</script><img src=x>',
    phoneTake: '<b>',
  })
  expect(ping).toContain('Le téléphone peut joindre la tablette.')
  expect(capture).toContain('<html lang="fr">')
  expect(capture).toContain('&lt;b&gt;')
  // The one match is the page's own end tag; that in phoneSave is written with an escape.
  expect(capture.match(/<\/script>/g)).toHaveLength(1)
  // What the server refuses in German.
  expect(capture).toContain('"Das Foto ist zu gross.":"La photo est trop grande."')
})
