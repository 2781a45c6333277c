import { dirname, resolve } from 'node:path'
import type { HostBridge } from '../../src/host/hostBridge'
import { Refusal, replyWith } from '../../src/host/refusal'
import { host as german } from '../../src/locales/de/host'
import { errorText } from '../../src/utils/errorText'
import { openCompanies, slugOfFolder } from './companies'
import { addStarters, removeStarters } from './starters'
import { startHost } from './startHost'

/** How this program is started again. */
export type Program = {
  /** The file that Node.js runs. */
  main: string
  headless: boolean
}

/** What opens a business, behind the file that is run. */
export const programArguments = (slug: string, isHeadless = false) => [
  '--company',
  slug,
  ...(isHeadless ? ['--headless'] : []),
]

const commandFor = (slug: string, { main }: Program, isHeadless?: boolean) => [
  process.execPath,
  main,
  ...programArguments(slug, isHeadless),
]

/** A business without starters can be opened all the same: in the settings, or by its command. */
export async function createCompany(profilesFolder: string, name: string, program: Program) {
  const company = await openCompanies(profilesFolder).create(name)
  await addStarters(company, commandFor(company.slug, program)).catch((failure) =>
    console.warn(`No starter for ${company.slug}: ${errorText(failure)}`),
  )
  return company
}

/** The part `profiles` of the bridge. */
export function createCompaniesPart(
  profileFolder: string,
  program: Program,
): Required<HostBridge>['profiles'] {
  const profilesFolder = dirname(profileFolder)
  const companies = openCompanies(profilesFolder)
  const current = slugOfFolder(profileFolder)
  return {
    list: () =>
      replyWith(async () => {
        const others = (await companies.list()).map(({ slug, label }) => ({ slug, label }))
        const listed = [{ slug: '' }, ...others].map((company) => {
          const isCurrent = company.slug === current
          return { ...company, isCurrent, canRemove: company.slug !== '' && !isCurrent }
        })
        return { companies: listed }
      }, 'Die Betriebe sind nicht lesbar'),
    create: (name) =>
      replyWith(async () => {
        const { slug } = await createCompany(profilesFolder, name, program)
        return { slug }
      }, 'Der Betrieb wurde nicht angelegt'),
    launch: (slug, jobFilePath) =>
      replyWith(async () => {
        await companies.folderOf(slug)
        const files = jobFilePath ? [resolve(jobFilePath)] : []
        const env = { ...process.env, ZELVANO_DATA: dirname(profilesFolder) }
        await startHost([...commandFor(slug, program, program.headless), ...files], env)
        return {}
      }, german.hostCompanyShut),
    remove: (slug) =>
      replyWith(async () => {
        const company = await companies.find(slug)
        if (slug === current) throw new Refusal(409, german.hostCompanyOpen, { code: 'OPEN' })
        const removed = await removeStarters(company)
        await companies.end(company)
        return { removed }
      }, german.hostCompanyKept),
  }
}
