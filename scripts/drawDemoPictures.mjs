// Draws the photos, logos and signatures of the demo businesses: node scripts/drawDemoPictures.mjs [NAME…]
import { readFileSync, writeFileSync } from 'node:fs'
import { chromium } from 'playwright-core'
import { findChromium } from './chromium.mjs'
import { drawPanel } from './demo/drawPanel.mjs'
import { drawLogo, drawSignature } from './demo/drawPapers.mjs'
import { LOGOS } from './demo/logos.mjs'
import { SHOTS } from './demo/shots.mjs'
import { SIGNERS } from './demo/signers.mjs'

const TARGET = new URL('../src/data-sets/pictures/', import.meta.url)
const names = process.argv.slice(2)

const browser = await chromium.launch({
  executablePath: findChromium() ?? '',
  chromiumSandbox: process.getuid?.() !== 0,
})

async function write(name, draw, ...args) {
  if (names.length > 0 && !names.some((one) => name.startsWith(one))) return
  const page = await browser.newPage()
  const url = await page.evaluate(`(${draw})(...${JSON.stringify(args)})`)
  await page.close()
  const bytes = Buffer.from(url.slice(url.indexOf(',') + 1), 'base64')
  writeFileSync(new URL(name, TARGET), bytes)
  console.log(`${name}: ${bytes.length >> 10} kB`)
}

const SCRIPT = new URL(
  '../node_modules/@fontsource/caveat/files/caveat-latin-400-normal.woff2',
  import.meta.url,
)
const font = `data:font/woff2;base64,${readFileSync(SCRIPT).toString('base64')}`

await Promise.all([
  ...Object.entries(SHOTS).map(([name, shot]) => write(`${name}.jpg`, drawPanel, shot)),
  ...Object.entries(LOGOS).map(([region, svg]) => write(`logo${region}.png`, drawLogo, svg)),
  ...Object.entries(SIGNERS).map(([place, name], index) =>
    write(`signature${place}.png`, drawSignature, name, index + 1, font),
  ),
])
await browser.close()
