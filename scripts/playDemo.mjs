// Plays the demo businesses with the application's own functions and writes them down:
// node scripts/playDemo.mjs [CH|DE|AT|AU …]
import { spawnSync } from 'node:child_process'
import { writeFileSync } from 'node:fs'
import { fileURLToPath } from 'node:url'
import { createServer } from 'vite'

/** Where the clocks of each workshop hang. */
const TIME_ZONES = {
  CH: 'Europe/Zurich',
  DE: 'Europe/Berlin',
  AT: 'Europe/Vienna',
  AU: 'Australia/Sydney',
}

async function play(region) {
  const { enterWorld, setClock } = await import('./demo/world.mjs')
  const vite = await createServer({
    server: { middlewareMode: true, ws: false },
    appType: 'custom',
  })
  // What the application tells its developers is of no use here.
  for (const name of ['log', 'debug', 'info']) console[name] = () => undefined
  enterWorld([...region].reduce((seed, letter) => seed * 100 + letter.charCodeAt(0), 0))
  const { business } = await vite.ssrLoadModule(
    `/scripts/demo/businesses/${region.toLowerCase()}.ts`,
  )
  const { playBusiness } = await vite.ssrLoadModule('/scripts/demo/play.ts')
  const { writeDataSet } = await vite.ssrLoadModule('/scripts/demo/writeDataSet.ts')
  const text = writeDataSet(await playBusiness(business, setClock))
  const target = new URL(`../src/data-sets/demoData-${region}.jsonl`, import.meta.url)
  writeFileSync(target, text)
  console.warn(`${region}: ${text.length >> 10} kB`)
  await vite.close()
  process.exit()
}

const regions = process.argv.slice(2)
const [region] = regions
if (region && process.env.TZ === TIME_ZONES[region]) await play(region)
else {
  for (const each of regions.length > 0 ? regions : Object.keys(TIME_ZONES)) {
    const env = { ...process.env, TZ: TIME_ZONES[each] }
    const { status } = spawnSync(process.execPath, [fileURLToPath(import.meta.url), each], {
      env,
      stdio: 'inherit',
    })
    if (status !== 0) process.exit(status ?? 1)
  }
}
