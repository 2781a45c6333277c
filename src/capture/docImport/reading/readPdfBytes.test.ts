/*
 * Checks readPdfBytes from raw bytes to lines of text, once against printed documents in which
 * pdftotext has to find the same words, and once against PDFs put together by hand that touch the
 * limits. Successes are compared by their lines, failures by one string of reason and detail. The
 * comparison needs both Chromium and pdftotext and is skipped where either is missing.
 */
import { spawnSync } from 'node:child_process'
import { afterAll, describe, expect, it, test } from 'vitest'
import { findChromium } from '../../../../scripts/chromium.mjs'
import { closePdfBrowser, renderPdf } from '../../../../server/pdf/renderPdf'
import { damagedCar } from '../testing/hailJob'
import { printDentProtocol } from '../testing/printDentProtocol'
import { printSilverdat } from '../testing/printSilverdat'
import { drawTexts, rawPdf } from '../testing/rawPdf'
import { readPdfBytes } from './readPdfBytes'

afterAll(closePdfBrowser)

async function readLines(data: Uint8Array) {
  const result = await readPdfBytes('estimate.pdf', data)
  if (!result.ok) throw new Error(result.reason)
  return result.doc.lines
}

/**
 * A failure without a detail still ends in a colon and a space, which is why the table below
 * expects 'encrypted: '.
 */
const reasonOf = async (data: Uint8Array) => {
  const result = await readPdfBytes('estimate.pdf', data)
  return result.ok ? 'read' : `${result.reason}: ${result.detail ?? ''}`
}

/**
 * Where the command is missing, spawnSync doesn't throw but leaves a status of null, which is not
 * 0 either.
 */
const hasSecondReader = spawnSync('pdftotext', ['-v']).status === 0

describe.skipIf(!findChromium() || !hasSecondReader)('another reader finds the same words', () => {
  test.each([
    ['a dent protocol', printDentProtocol(damagedCar())],
    ['a calculation', printSilverdat(damagedCar())],
    [
      'a calculation with larger figures',
      printSilverdat(damagedCar(), { largerFigures: 2, alignFigures: 'right' }),
    ],
  ])('in %s, line by line', async (_name, html) => {
    const pdf = await renderPdf(html)
    const { stdout } = spawnSync('pdftotext', ['-layout', '-', '-'], { input: pdf })
    // The layout option pads columns with spaces while groupLines puts one between cells, so both
    // sides are brought to single spaces.
    const words = (text: string) => text.replace(/\s+/g, ' ').trim()
    const others = stdout
      .toString()
      .split(/[\n\f]/)
      .map(words)
      .filter(Boolean)
    const own = (await readLines(new Uint8Array(pdf))).map(({ text }) => words(text))
    expect(own).toEqual(others)
  })
})

// 700.2 rounds to 700, so both halves share a height. 701.5 opens the row, and 700 joins it, being
// 1.5 lower and overlapping nothing.
it('joins what touches, and keeps columns apart', async () => {
  const [line] = await readLines(
    rawPdf([
      drawTexts([
        [100, 700, 'Tu'],
        [112, 700.2, 'er'],
        [300, 701.5, '12'],
      ]),
    ]),
  )
  expect(line?.cells.map(({ s }) => s)).toEqual(['Tuer', '12'])
})

describe('a file that is no use says why', () => {
  const page = drawTexts([[100, 700, 'Dach']])
  // Two texts in each of 500,000 rounds make a million, ten times what one document may hold.
  const million = `BT /F 1 Tf ${'9 700 Td(a)Tj -9 -700 Td(b)Tj '.repeat(500_000)} ET`

  const key = `<${'5a'.repeat(32)}>`
  const LOCKED = `/Encrypt << /Filter /Standard /V 1 /R 2 /P -4 /O ${key} /U ${key} >> /ID [<00> <00>]`

  test.each([
    ['41 pages', () => rawPdf(Array(41).fill(page)), 'too-large: 41 pages'],
    ['40 pages', () => rawPdf(Array(40).fill(page)), 'read'],
    ['a million texts on a page', () => rawPdf([million]), /^too-large/],
    ['a page without text', () => rawPdf(['0 0 m 9 9 l S']), 'no-text-layer: '],
    ['a password', () => rawPdf([page], { trailer: LOCKED }), 'encrypted: '],
    ['nothing but the first line', () => rawPdf([page]).slice(0, 9), /^unreadable/],
  ])('%s', async (_name, write, reason) => {
    const data = write()
    expect(data.length).toBeLessThan(200_000)
    expect(await reasonOf(data)).toMatch(reason)
  })

  test('one that was cut off anywhere ends in a sentence', async () => {
    const whole = rawPdf([page, page])
    // A cut can leave pages that still read, pages without text or nothing usable, so all three
    // pass, but the promise must never reject.
    for (let length = 9; length < whole.length; length += 97)
      expect(await reasonOf(whole.slice(0, length))).toMatch(/^(read|no-text-layer|unreadable)/)
  })
})
