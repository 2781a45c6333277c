import { join, resolve } from 'node:path'
import { fileURLToPath } from 'node:url'
import { parseArgs } from 'node:util'
import { version } from '../package.json'
import { CHROMIUM_MISSING, findChromium } from '../scripts/chromium.mjs'
import { errorText } from '../src/utils/errorText'
import { SIGNATURE_PUBLIC_KEY } from '../src/utils/signatures/publicKey'
import { feedAddress } from '../src/utils/updateFeed'
import { openCompanies, slugOfFolder } from './companies/companies'
import { createCompany, programArguments } from './companies/companiesPart'
import { tellStarter } from './companies/startHost'
import { dataFolder } from './dataFolder'
import { followHostConsole } from './desktop/hostLog'
import { startDesktop } from './desktop/startDesktop'
import { createUpdater, findStarter, type Updater } from './desktop/updaterPart'
import { onLeave } from './leaveSignals'
import { startWebServer } from './startWebServer'

const USAGE = `zelvano serve                             the page for a browser, at one fixed address
zelvano [FILE]                            the application in its own window
zelvano --company NAME                    the same for another business of this computer
zelvano --new-company NAME                adds a business and opens it
zelvano --headless --work-folder FOLDER   the same without a display, for tests

Settings, from the environment:
ZELVANO_PORT              port of "serve"; the data of the page belong to the address
ZELVANO_CHROMIUM          the browser that shows the window and prints documents
ZELVANO_DATA              folder for the data of the window
ZELVANO_OWN_NETWORK=1     "serve" may reach mail servers in its own network
ZELVANO_HOSTED_MAIL       smtps://user:password@host:465, for users without a mail server;
                          with "serve" every user of this machine can send mails from it
ZELVANO_HOSTED_MAIL_FROM  the sender of that account`

const mainFile = fileURLToPath(import.meta.url)
const starter = findStarter(mainFile)

/** Built beside this program. */
const pageFolder = fileURLToPath(new URL('../page', import.meta.url))

function fail(reason: string): never {
  console.error(reason)
  process.exit(1)
}

function readCommandLine() {
  try {
    return parseArgs({
      allowPositionals: true,
      options: {
        headless: { type: 'boolean', default: false },
        'work-folder': { type: 'string' },
        company: { type: 'string', default: '' },
        'new-company': { type: 'string' },
        help: { type: 'boolean', default: false },
      },
    })
  } catch (error) {
    return fail(`${errorText(error)}\n\n${USAGE}`)
  }
}

type Options = ReturnType<typeof readCommandLine>['values']

const hasDisplay = () =>
  process.platform !== 'linux' || Boolean(process.env.DISPLAY || process.env.WAYLAND_DISPLAY)

/** Each business has a folder of its own, with its data, its passwords and its settings. */
async function findProfileFolder({ company, headless, 'new-company': name }: Options) {
  const folder = join(dataFolder(), 'profiles')
  const created = name && (await createCompany(folder, name, { main: starter, headless }))
  return openCompanies(folder).folderOf(created ? created.slug : company)
}

async function runDesktop(
  executablePath: string,
  profileFolder: string,
  options: Options,
  files: string[],
  updater: Updater | undefined,
): Promise<void> {
  const desktop = await startDesktop({
    executablePath,
    mainFile: starter,
    pageFolder,
    profileFolder,
    updater,
    appVersion: version,
    headless: options.headless,
    workFolder: options['work-folder'],
    files,
  })
  if (!desktop) return console.log('Zelvano is already open.')
  onLeave(() => void desktop.close())
  console.log('Zelvano is open in its own window.')
  tellStarter('open')
  const startsOver = await desktop.ended
  const isReplaced = await updater?.startNext(
    programArguments(slugOfFolder(profileFolder), options.headless),
  )
  if (startsOver || isReplaced === false) {
    await runDesktop(executablePath, profileFolder, options, [], updater)
  }
}

/** Data belong to the address of the page: whoever changes from one to the other misses his jobs. */
function startInBrowser(reason: string) {
  console.error(reason)
  console.error('Jobs entered in a browser stay there: the window of the application has its own.')
  startWebServer(pageFolder)
}

async function main() {
  const { values: options, positionals } = readCommandLine()
  if (options.help) return console.log(USAGE)
  // The page for a browser has the jobs of no business that was asked for by name.
  const needsWindow = options.headless || options.company || options['new-company']
  const isServer = positionals[0] === 'serve' || !(needsWindow || hasDisplay())
  if (isServer) return startWebServer(pageFolder)
  const chromium = findChromium()
  if (needsWindow && !chromium) return fail(CHROMIUM_MISSING)
  if (!chromium) return startInBrowser('There is no Chromium that could open the window.')
  const files = positionals.map((file) => resolve(file))
  try {
    const feed = feedAddress('latest-desktop.json')
    const updater = createUpdater({ version, mainFile, feed, publicKey: SIGNATURE_PUBLIC_KEY })
    const profileFolder = await findProfileFolder(options)
    followHostConsole(join(profileFolder, 'host.log'))
    await runDesktop(chromium, profileFolder, options, files, updater)
    process.exit()
  } catch (error) {
    const [reason] = errorText(error).split('\n')
    const message = `The window could not be opened. ${reason}`
    if (needsWindow) return fail(message)
    startInBrowser(message)
  }
}

await main()
