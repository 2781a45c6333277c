import { isEuEngineRegion } from '../engine/regions/regions'
import type { DemoDataSet } from './demoDataSet'

/** Written by `scripts/playDemo.mjs`: one record a line, with the name of its list. */
const SETS = import.meta.glob<string>('./demoData-*.jsonl', { query: '?raw', import: 'default' })

/** Each is stored once, however many records show it. */
const PICTURES = import.meta.glob<string>('./pictures/*', { query: '?inline', import: 'default' })

const PICTURE = /"picture:([^"]+)"/g

/** Regions in the Union without a business of their own show the German one. */
function nameSet(region: string | undefined) {
  if (region === 'AT' || region === 'AU') return region
  return isEuEngineRegion(region) ? 'DE' : 'CH'
}

async function load(files: Record<string, () => Promise<string>>, name: string) {
  const read = files[`./${name}`]
  if (!read) throw new Error(`The demo data lack ${name}`)
  return read()
}

async function loadPictures(text: string) {
  const names = new Set([...text.matchAll(PICTURE)].map(([, name = '']) => name))
  const loading = [...names].map(
    async (name) => [`picture:${name}`, await load(PICTURES, `pictures/${name}`)] as const,
  )
  return new Map<string, string>(await Promise.all(loading))
}

/** The demo business of a region, made anew with each call: the caller may change it. */
export async function loadDemoDataModule(region: string | undefined) {
  const text = await load(SETS, `demoData-${nameSet(region)}.jsonl`)
  const pictures = await loadPictures(text)
  const putIn = (_: string, value: unknown) =>
    typeof value === 'string' ? (pictures.get(value) ?? value) : value
  const set: { [member: string]: unknown } = {}
  for (const line of text.trimEnd().split('\n')) {
    const [member, value, isInList] = JSON.parse(line, putIn)
    const list = set[member]
    if (isInList && Array.isArray(list)) list.push(value)
    else set[member] = value
  }
  return set as DemoDataSet
}
