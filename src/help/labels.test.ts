/*
 * Checks by text search that the labels quoted in help articles are named in the program's code.
 * Keys in braces and the labels of helpMarks.ts are compared with names found outside locales and
 * help; the ones left over fail the test.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { join, relative } from 'node:path'
import { expect, it } from 'vitest'

const SRC = join(import.meta.dirname, '..')

const FILES = readdirSync(SRC, { recursive: true, withFileTypes: true })
  .filter((entry) => entry.isFile() && /(?<!\.test)\.tsx?$/.test(entry.name))
  .map((entry) => relative(SRC, join(entry.parentPath, entry.name)))

const read = (isMeant: (path: string) => boolean) =>
  FILES.filter(isMeant)
    .map((path) => readFileSync(join(SRC, path), 'utf8'))
    .join('\n')

/** `t.save`, `label: 'save'`; a call such as `.save(` is something else. */
const NAMED = /\.(\w+)\b(?!\()|'([\w.]+)'/g
/** Put together where it is shown: t[`settings.nav.${tab}`]. */
const BEGINNING = /\[`([\w.]+)\$\{/g

it('an article names only what stands on a screen', () => {
  const code = read((path) => !/^(locales|help)\b/.test(path))
  // Each match fills one of the two groups, so `??` takes the filled one: `t.save` gives 'save'
  // through field.
  const named = new Set([...code.matchAll(NAMED)].map(([, field, quoted]) => field ?? quoted))
  const beginnings = [...code.matchAll(BEGINNING)].map(([, text = '']) => text)
  // The beginning 'settings.nav.' accepts any key that starts with it, whatever follows.
  const isShown = (key: string) =>
    named.has(key) || beginnings.some((beginning) => key.startsWith(beginning))

  // Between backticks stand placeholders of templates.
  const articles = read((path) => /^help\/\w\w\//.test(path)).replace(/`[^`\n]*`/g, '')
  const marks = read((path) => path === join('help', 'helpMarks.ts'))
  const labels = [
    ...[...articles.matchAll(/\{([\w.]+)\}/g)].map(([, key = '']) => key),
    ...[...marks.matchAll(/label: '([\w.]+)'/g)].map(([, key = '']) => key),
  ]
  // With no labels found the next check would pass, so a path or pattern that stops matching fails
  // here.
  expect(labels.length).toBeGreaterThan(500)
  expect([...new Set(labels)].filter((key) => !isShown(key))).toEqual([])
})
