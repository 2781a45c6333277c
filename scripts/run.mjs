#!/usr/bin/env node
// Sets the project up where that is still to do, then runs one of its commands.
import { spawn, spawnSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { once } from 'node:events'
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import {
  CHROMIUM_MISSING,
  ensureChromium,
  installDebianPackages,
  SMALL_CHROMIUM,
} from './chromium.mjs'

const root = dirname(dirname(fileURLToPath(import.meta.url)))
process.chdir(root)

function attempt(command, ...args) {
  const options = { stdio: 'inherit', shell: process.platform === 'win32' }
  return spawnSync(command, args, options).status === 0
}

function run(title, command, ...args) {
  const started = Date.now()
  console.log(`… ${title}`)
  if (!attempt(command, ...args)) {
    console.error(`✗ ${title}`)
    process.exit(1)
  }
  console.log(`✓ ${title} (${((Date.now() - started) / 1000).toFixed(1)} s)`)
}

/** Beside each other: each of them leaves most cores idle. What one says comes whole. */
async function runTogether(steps) {
  const started = Date.now()
  const outcomes = steps.map(async ([title, command, ...args]) => {
    const child = spawn(command, args, { shell: process.platform === 'win32' })
    let said = ''
    for (const output of [child.stdout, child.stderr]) {
      output.setEncoding('utf8').on('data', (text) => {
        said += text
      })
    }
    const [code] = await once(child, 'close')
    process.stdout.write(said)
    if (code !== 0) console.error(`✗ ${title}`)
    else console.log(`✓ ${title} (${((Date.now() - started) / 1000).toFixed(1)} s)`)
    return code === 0
  })
  if ((await Promise.all(outcomes)).includes(false)) process.exit(1)
}

const bin = (name) => join('node_modules', '.bin', name)

/** Remembers the content that a step was last done for, so that it is repeated only after a change. */
function whenChanged(marker, content, work) {
  const hash = createHash('sha256').update(content).digest('hex')
  if (existsSync(marker) && readFileSync(marker, 'utf8') === hash) return
  work()
  mkdirSync(dirname(marker), { recursive: true })
  writeFileSync(marker, hash)
}

function install() {
  whenChanged('node_modules/.installed', readFileSync('package-lock.json'), () =>
    run('install packages', 'npm', 'ci', '--loglevel=error'),
  )
}

function listFiles(path) {
  if (!statSync(path).isDirectory()) return [path]
  return readdirSync(path).flatMap((name) => listFiles(join(path, name)))
}

const BUILD_INPUTS = [
  'index.html',
  'package.json',
  'public',
  'scripts/chromium.mjs',
  'server',
  'src',
  'vite.config.ts',
  'vite.server.config.ts',
]

function build() {
  const inputs = BUILD_INPUTS.flatMap(listFiles)
  const stamp = inputs.map((file) => `${file} ${statSync(file).mtimeMs} ${statSync(file).size}`)
  whenChanged('dist/.built', stamp.join('\n'), () => {
    run('build the page', bin('vite'), 'build', '--logLevel', 'error')
    run(
      'build the server',
      bin('vite'),
      'build',
      '--config',
      'vite.server.config.ts',
      '--logLevel',
      'error',
    )
  })
}

function start(args) {
  build()
  const server = spawn(process.execPath, ['dist/server/main.js', ...args], {
    stdio: ['inherit', 'pipe', 'inherit'],
  })
  // Documents need a browser; the page itself must not wait for its installation.
  server.stdout.once('data', () =>
    setImmediate(() => ensureChromium() ?? console.error(CHROMIUM_MISSING)),
  )
  server.stdout.pipe(process.stdout)
  server.on('exit', (code) => process.exit(code ?? 1))
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'])
    process.on(signal, () => server.kill(signal))
}

/** Real servers that some tests talk to. Where they can't be installed, those tests are left out. */
const TEST_SERVERS = [
  { name: 'apache2', program: '/usr/sbin/apache2', cases: 'a work folder on a WebDAV server' },
  { name: 'dovecot-imapd', program: '/usr/sbin/dovecot', cases: 'mail copies in an IMAP mailbox' },
  {
    name: 'tesseract-ocr',
    program: '/usr/bin/tesseract',
    cases: 'reading a photographed document',
  },
]

function installTestServers() {
  const missing = TEST_SERVERS.filter(({ program }) => !existsSync(program))
  if (missing.length === 0 || installDebianPackages(...missing.map(({ name }) => name))) return
  for (const { name, cases } of missing) console.log(`Not tested without ${name}: ${cases}`)
}

async function test() {
  installTestServers()
  if (!ensureChromium()) {
    console.error(CHROMIUM_MISSING)
    process.exit(1)
  }
  // Without it the usual browser serves.
  if (!existsSync(SMALL_CHROMIUM)) installDebianPackages('chromium-headless-shell')
  await runTogether([
    ['format and lint', bin('biome'), 'ci', '--max-diagnostics=50', '--error-on-warnings', '.'],
    ['promises', bin('oxlint'), '--type-aware', '--deny-warnings', 'src', 'server', 'e2e'],
    ['types', bin('tsc'), '-p', '.'],
    ['dead code', bin('knip')],
  ])
  run('unit tests', bin('vitest'), 'run', '--reporter=dot')
  build()
  run('browser tests', bin('playwright'), 'test')
}

function fix() {
  run('format and lint', bin('biome'), 'check', '--write', '.')
}

/** Each of them is tried, and a table at the end names every figure beside its limit. */
function bench(names) {
  // Each bundle empties its folder.
  const figuresFile = 'dist/benchFigures.jsonl'
  mkdirSync(dirname(figuresFile), { recursive: true })
  writeFileSync(figuresFile, '')
  process.env.ZELVANO_BENCH_FIGURES = figuresFile
  const all = readdirSync('bench').flatMap((file) => file.match(/^(.+)\.ts$/)?.[1] ?? [])
  const failed = all
    .filter((name) => names.length === 0 || names.includes(name))
    .filter((name) => {
      const output = ['--outDir', 'dist/bench', '--logLevel', 'warn']
      const steps = [
        [bin('vite'), 'build', '--ssr', join('bench', `${name}.ts`), ...output],
        [process.execPath, join('dist/bench', `${name}.js`)],
      ]
      console.log(name)
      return !steps.every((step) => attempt(...step))
    })
  const figures = readFileSync(figuresFile, 'utf8')
    .split('\n')
    .filter(Boolean)
    .map((line) => JSON.parse(line))
  const width = Math.max(...figures.map(({ what }) => what.length))
  for (const { what, figure, limit, isKept } of figures) {
    const columns = [what.padEnd(width), figure.padStart(10), limit && `at most ${limit}`]
    console.log(`${isKept ? ' ' : '✗'} ${columns.join('  ')}`)
  }
  if (failed.length === 0) return
  console.error(`✗ ${failed.join(', ')}`)
  process.exit(1)
}

const commands = { start, test, fix, bench, dev: () => run('development server', bin('vite')) }
const [name, ...args] = process.argv.slice(2)
const command = commands[name]
if (!command) {
  console.error(`Commands: ${Object.keys(commands).join(', ')}`)
  process.exit(2)
}
install()
await command(args)
