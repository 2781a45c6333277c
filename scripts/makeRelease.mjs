// Builds the program, packs it as an installation of its own and signs what the update server says of
// it: node scripts/makeRelease.mjs FOLDER. The private key stands in ZELVANO_SIGNING_KEY, in PEM form.
import { createHash, createPrivateKey, createPublicKey, sign } from 'node:crypto'
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { zipSync } from 'fflate'
import { build, createServer } from 'vite'

function fail(reason) {
  console.error(reason)
  process.exit(2)
}

const [folder] = process.argv.slice(2)
const { ZELVANO_SIGNING_KEY: pem, VITE_UPDATE_FEED_URL: feed } = process.env
if (!folder) fail('Name the folder for the release')
if (!pem || !feed) fail('ZELVANO_SIGNING_KEY and VITE_UPDATE_FEED_URL are needed')
if (!URL.canParse(feed)) fail('VITE_UPDATE_FEED_URL has to be a whole address')

const root = dirname(dirname(fileURLToPath(import.meta.url)))
const privateKey = createPrivateKey(pem)
// Whoever gets this release accepts only what the same key has signed.
const publicKey = createPublicKey(privateKey).export({ type: 'spki', format: 'der' })
process.env.VITE_SIGNATURE_PUBLIC_KEY = publicKey.toString('base64')

const program = join(root, 'dist/release')
const options = { root, logLevel: 'warn' }
await build({ ...options, build: { outDir: join(program, 'page'), emptyOutDir: true } })
const { output } = await build({
  ...options,
  configFile: join(root, 'vite.server.config.ts'),
  build: { outDir: join(program, 'server'), emptyOutDir: true },
})

const { version } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'))
const own = `versions/${version}`
const files = {
  'zelvano.mjs': readFileSync(join(root, 'scripts/zelvano.mjs')),
  'current.json': Buffer.from(JSON.stringify({ version })),
  [`${own}/package.json`]: Buffer.from(JSON.stringify({ type: 'module', version })),
}

const NOT_RUN = /\.(map|ts|cts|mts|flow|md|markdown)$/

function addFolder(source, target) {
  for (const entry of readdirSync(source, { withFileTypes: true })) {
    const [from, to] = [join(source, entry.name), `${target}/${entry.name}`]
    if (entry.isDirectory()) entry.name !== 'node_modules' && addFolder(from, to)
    else if (!NOT_RUN.test(entry.name)) files[to] = readFileSync(from)
  }
}

/** As Node.js looks for it: in the package that needs it first, then beside that one. */
function findPackage(name, needed) {
  const found = join(needed, 'node_modules', name)
  return existsSync(found) ? found : findPackage(name, dirname(needed))
}

const packages = new Set()

function addPackage(name, needed) {
  const found = findPackage(name, needed)
  if (packages.has(found)) return
  packages.add(found)
  addFolder(found, `${own}/${found.slice(root.length + 1).replaceAll('\\', '/')}`)
  const { dependencies = {} } = JSON.parse(readFileSync(join(found, 'package.json'), 'utf8'))
  for (const inner of Object.keys(dependencies)) addPackage(inner, found)
}

const ownFiles = new Set(output.map(({ fileName }) => fileName))
for (const { imports = [], dynamicImports = [] } of output) {
  for (const name of [...imports, ...dynamicImports]) {
    if (ownFiles.has(name) || name.startsWith('node:')) continue
    addPackage(name.split('/', name.startsWith('@') ? 2 : 1).join('/'), root)
  }
}
addFolder(program, `${own}/dist`)

const vite = await createServer({
  ...options,
  server: { middlewareMode: true, ws: false },
  appType: 'custom',
})
const { canonicalSignatureJson } = await vite.ssrLoadModule(
  '/src/utils/signatures/canonicalSignatureJson.ts',
)
const { whatsNewTexts } = await vite.ssrLoadModule('/src/updates/changelog/readChangelog.ts')
await vite.close()

const writeNotes = (language) =>
  whatsNewTexts(version, language)
    .map((text) => `- ${text}`)
    .join('\n')

const name = `zelvano-desktop-${version}.zip`
const zip = zipSync(files, { level: 6 })
const release = {
  version,
  url: name,
  size: zip.length,
  sha256: createHash('sha256').update(zip).digest('hex'),
  releaseNotes: writeNotes('de'),
  translatedNotes: { en: writeNotes('en'), fr: writeNotes('fr'), it: writeNotes('it') },
}
const signature = sign(null, Buffer.from(canonicalSignatureJson(release)), privateKey)
mkdirSync(folder, { recursive: true })
writeFileSync(join(folder, name), zip)
writeFileSync(
  join(folder, 'latest-desktop.json'),
  JSON.stringify({ ...release, signature: signature.toString('base64') }, null, 2),
)
console.log(`${name}: ${(zip.length / 1e6).toFixed(1)} MB, ${packages.size} packages`)
