/*
 * Checks the HTML made from a plain text: escaping, the split into paragraphs and the optional
 * logo.
 */
import { expect, test } from 'vitest'
import { buildEmailHtmlBody } from './buildEmailHtmlBody'

test('the page says what the text says, with the logo below', () => {
  // Three line breaks part paragraphs just as two do.
  const html = buildEmailHtmlBody('A & <b>\n\n\nC\nD', { logoSource: 'cid:x', company: '"Müller"' })
  const paragraphs = [...html.matchAll(/<p [^>]*>(.*?)<\/p>/g)].map(([, text]) => text)
  expect(paragraphs).toEqual(['A &amp; &lt;b&gt;', 'C<br>D'])
  expect(html).toContain('<img src="cid:x" alt="&quot;Müller&quot;"')
  expect(buildEmailHtmlBody('A')).not.toContain('<img')
})
