/*
 * Checks the structure of the source tree by reading the code as text, without running it. When
 * the module loads, the code files under this folder are listed, their texts read and their static
 * imports resolved into `comingAlong`. The tests then search those maps with patterns: what lazily
 * loaded parts drag along, which folder imports which, whether the table of features is free of
 * circles, and whether exported parts are mentioned elsewhere. Each test but for its size check
 * compares a list of offenders with an empty one, so a failure names them.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { basename, dirname, join, normalize, relative, sep } from 'node:path'
import { expect, it } from 'vitest'

const BASE = ['engine', 'locales', 'utils', 'records', 'storage', 'host']
const SHARED = [...BASE, 'ui', 'state', 'dialogs']

/** What each room may import besides itself. */
const MAY_IMPORT: { [room: string]: readonly string[] } = {
  engine: [],
  locales: BASE,
  utils: BASE,
  records: ['engine', 'locales', 'utils'],
  storage: BASE,
  host: BASE,
  ui: ['utils', 'locales', 'styles.css'],
  state: BASE,
  dialogs: [...BASE, 'ui', 'state'],
  jobs: SHARED,
  documents: [...SHARED, 'jobs'],
  delivery: [...SHARED, 'jobs', 'documents'],
  'data-sets': ['engine', 'records', 'storage', 'utils'],
  vault: [...SHARED, 'jobs', 'documents', 'delivery'],
}

/** A folder that isn't named above is a feature. */
const FEATURES_MAY_IMPORT = [...SHARED, 'jobs', 'documents', 'delivery', 'vault']

/** Features that build on other ones, each only on those that stand above it. */
const FEATURE_NEEDS: { [feature: string]: readonly string[] } = {
  lists: ['settings'],
  accounting: ['settings'],
  invoicing: ['lists', 'settings'],
  backup: ['invoicing', 'lists', 'settings'],
  updates: ['settings'],
  support: ['invoicing', 'lists', 'settings'],
  demo: ['data-sets', 'backup', 'invoicing', 'lists', 'settings', 'updates'],
  welcome: ['demo', 'settings'],
  help: ['demo', 'updates', 'backup', 'settings'],
  receipts: ['invoicing', 'lists', 'settings'],
  claims: ['invoicing', 'lists', 'settings'],
  jobFiles: ['claims', 'invoicing', 'lists', 'settings'],
  subcontracting: ['jobFiles', 'invoicing', 'lists', 'settings'],
  analytics: ['subcontracting', 'lists', 'settings'],
  capture: ['settings'],
  editor: ['capture', 'subcontracting', 'invoicing', 'lists', 'settings'],
  upgrades: ['lists', 'settings'],
  addressbook: ['editor', 'subcontracting', 'lists', 'search', 'settings'],
}

const SRC = import.meta.dirname

/**
 * The first folder of a path relative to `SRC`. A file directly in `SRC` yields its own name,
 * which is why 'styles.css' can stand among the rooms that `ui` may import.
 */
const roomOf = (path: string) => path.split(sep)[0] ?? ''

const allowedIn = (room: string) =>
  MAY_IMPORT[room] ?? [...FEATURES_MAY_IMPORT, ...(FEATURE_NEEDS[room] ?? [])]

/**
 * Relative imports of a file as paths from `SRC`, type imports included: '../utils/a' in
 * 'ui/B.tsx' becomes 'utils/a'. It reads `texts`, which is declared further down, so it may only
 * be called once the module has loaded.
 */
function listImports(path: string) {
  return (
    [...(texts.get(path) ?? '').matchAll(/(?:from|import|import\()\s*'(\.[^']*)'/g)]
      .map(([, target = '']) => normalize(join(dirname(path), target)))
      // The description of the whole program is in no room.
      .filter((target) => basename(target) !== 'package.json')
  )
}

/**
 * The lookbehind leaves out test files, so a use in a test alone doesn't count as one.
 */
const FILES = readdirSync(SRC, { recursive: true, withFileTypes: true })
  .filter((entry) => entry.isFile() && /(?<!\.test)\.tsx?$/.test(entry.name))
  .map((entry) => relative(SRC, join(entry.parentPath, entry.name)))

const texts = new Map(FILES.map((path) => [path, readFileSync(join(SRC, path), 'utf8')]))

/** The files that an import of this kind names, as far as they are code. */
const listFiles = (path: string, kind: RegExp) =>
  [...(texts.get(path) ?? '').matchAll(kind)].flatMap(([, target = '']) => {
    // Imports are written without an extension, so both are tried. A style sheet or a package
    // matches neither and drops out.
    const file = join(dirname(path), target)
    return [`${file}.ts`, `${file}.tsx`].filter((name) => texts.has(name))
  })

const LATER = /import\('(\.[^']*)'\)/g
/**
 * Type imports are skipped because they vanish when the code is built. Excluding parentheses keeps
 * a match from running on into a dynamic import, while line breaks within the braces are allowed.
 */
const AT_ONCE = /^(?:import|export) (?!type\b)[^'()]*'(\.[^']*)'/gm
const comingAlong = new Map(FILES.map((path) => [path, listFiles(path, AT_ONCE)]))

/** Components, and what else a part waits for. */
const isLoadedAhead = (from: string, file: string) =>
  /^[A-Z]/.test(basename(file)) || texts.get(from)?.includes('lazyPart(')

/** The way from a file to one that comes along with it. */
function findWay(from: string, to: string) {
  // A Map also visits entries that are added during the loop, so this walks breadth first and
  // finds a shortest way. The check with `has` ends circles.
  const ways = new Map([[from, from]])
  for (const [file, way] of ways) {
    if (file === to) return [way]
    for (const next of comingAlong.get(file) ?? []) {
      if (!ways.has(next)) ways.set(next, `${way} → ${next}`)
    }
  }
  return []
}

it('what is loaded ahead brings neither all languages along nor the pages of documents', () => {
  const parts = new Set(
    FILES.flatMap((path) => listFiles(path, LATER).filter((file) => isLoadedAhead(path, file))),
  )
  // Guards the patterns themselves: if they stopped matching, there would be no parts and the
  // check below would pass without testing anything.
  expect(parts.size).toBeGreaterThan(100)
  const ways = [...parts].flatMap((part) => [
    ...findWay(part, join('locales', 'uiTexts.ts')),
    ...findWay(part, join('documents', 'page', 'renderDocument.tsx')),
  ])
  expect(ways).toEqual([])
})

it('rooms import only the rooms below them', () => {
  // Files directly in `SRC` and those in 'app' may import from everywhere.
  const files = FILES.filter((path) => path.includes(sep) && roomOf(path) !== 'app')
  const wrong = files.flatMap((path) => {
    const room = roomOf(path)
    return listImports(path)
      .filter((target) => roomOf(target) !== room && !allowedIn(room).includes(roomOf(target)))
      .map((target) => `${path} imports ${target}`)
  })
  expect(wrong).toEqual([])
})

it('no feature builds on one that builds on it', () => {
  const order = Object.keys(FEATURE_NEEDS)
  // A need without an entry of its own, such as 'settings', has index -1 and passes. 'invoicing'
  // at 2 may need 'lists' at 0, but not the other way round.
  const wrong = Object.entries(FEATURE_NEEDS).flatMap(([feature, needs]) =>
    needs.filter((need) => order.indexOf(need) >= order.indexOf(feature)),
  )
  expect(wrong).toEqual([])
})

/** Components, effects, and what stands in the rows of the saved jobs. */
const SHOWN =
  /^export (?:function ((?:use)?[A-Z]\w*)|const (\w+): (?:JobAction|BatchAction|Mark|Task|MarkSource)\b)/gm

it('what a feature shows or starts is in use', () => {
  // Whole words of each file, so a mention in a comment or a text counts as use too.
  const words = [...texts].map(([path, text]) => [path, new Set(text.match(/\w+/g))] as const)
  const isUsed = (name: string, home: string) =>
    words.some(([path, used]) => path !== home && used.has(name))
  const forgotten = [...texts]
    .filter(([path]) => !['app', 'ui', 'documents'].includes(roomOf(path)))
    .flatMap(([path, text]) =>
      [...text.matchAll(SHOWN)]
        .map(([, called, listed]) => called ?? listed ?? '')
        .filter((name) => !isUsed(name, path))
        .map((name) => `${name} of ${path}`),
    )
  expect(forgotten).toEqual([])
})
