import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import { expect, test } from '@playwright/test'
import { germanTexts } from '../src/locales/de'

const PAGE = 'dist/page'

const packedKb = (content: string | Buffer) => gzipSync(content).length / 1000

test('nobody waits for more than 250 kB of script before the first screen', () => {
  const page = readFileSync(join(PAGE, 'index.html'), 'utf8')
  const scripts = new Set(page.match(/assets\/[^"]+\.js/g))
  expect(scripts.size).toBeGreaterThan(1)
  const sizes = [...scripts].map((path) => packedKb(readFileSync(join(PAGE, path))))
  // The table of texts is as long as the screens have words.
  const texts = packedKb(JSON.stringify(germanTexts))
  expect(sizes.reduce((sum, size) => sum + size, -texts)).toBeLessThan(250)
})

/** Packed, with room to grow. What brings the other languages along takes 600 kB more. */
const GROUPS = {
  looks: 180,
  rules: 180,
  editor: 60,
  invoicing: 60,
  subcontracting: 60,
  settings: 60,
}

test('what several screens share brings no languages along', () => {
  const assets = readdirSync(join(PAGE, 'assets'))
  for (const [group, limit] of Object.entries(GROUPS)) {
    const file = assets.find((name) => name.startsWith(`${group}-`) && name.endsWith('.js')) ?? ''
    const size = packedKb(readFileSync(join(PAGE, 'assets', file)))
    expect(size).toBeGreaterThan(limit / 5)
    expect(size).toBeLessThan(limit)
  }
})
