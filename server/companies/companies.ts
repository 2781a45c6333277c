import { mkdir, readdir } from 'node:fs/promises'
import { basename, dirname, join } from 'node:path'
import { Refusal } from '../../src/host/refusal'
import { sameNormalizedText } from '../../src/utils/textMatching'
import { collapseWhitespace, removeAccents } from '../../src/utils/texts'
import { readIfPresent } from '../folder/files'
import { writeAtomically } from '../folder/writeAtomically'
import { hasCode } from '../hasCode'

/** The business that an installation begins with has no entry: nobody named it. */
const FIRST = 'default'

/** An ended one keeps its data and comes back with its name. */
type Entry = { label: string; isEnded?: boolean }

export type Company = Entry & { slug: string }

/** Windows keeps these names for devices. */
const RESERVED = /^(default|con|prn|aux|nul|com\d|lpt\d)$/

const LONGEST_SLUG = 40

function slugOf(label: string) {
  const letters = removeAccents(label)
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
  return letters.slice(0, LONGEST_SLUG).replace(/^-+|-+$/g, '') || 'betrieb'
}

/** The empty text stands for the first business. */
export function slugOfFolder(profileFolder: string) {
  const name = basename(profileFolder)
  return name === FIRST ? '' : name
}

/** The businesses of this computer: each has a folder of its own in the given one. */
export function openCompanies(folder: string) {
  const folderOf = (slug: string) => join(folder, slug || FIRST)
  const entryOf = (slug: string) => join(folderOf(slug), 'company.json')
  const write = (slug: string, entry: Entry) =>
    writeAtomically(entryOf(slug), JSON.stringify(entry), 0o600)

  async function all(): Promise<Company[]> {
    const slugs = await readdir(folder).catch(() => [])
    const entries = slugs.sort().map(async (slug) => {
      const bytes = await readIfPresent(entryOf(slug))
      return bytes ? [{ slug, ...(JSON.parse(bytes.toString('utf8')) as Entry) }] : []
    })
    return (await Promise.all(entries)).flat()
  }

  async function find(slug: string) {
    const company = (await all()).find((known) => known.slug === slug)
    if (!company) throw new Refusal(404, 'Diesen Betrieb gibt es nicht', { code: 'NOT_FOUND' })
    return company
  }

  /** "Garage A" and "Garage-A" are two, though their folders would have the same name. */
  async function makeFolder(slug: string, number = RESERVED.test(slug) ? 2 : 1): Promise<string> {
    const free = number > 1 ? `${slug}-${number}` : slug
    await mkdir(folder, { recursive: true, mode: 0o700 })
    try {
      await mkdir(folderOf(free), { mode: 0o700 })
      return free
    } catch (error) {
      if (!hasCode(error, 'EEXIST')) throw error
      return makeFolder(slug, number + 1)
    }
  }

  return {
    /** Refuses one that nobody has created: the name comes from the page or the command line. */
    folderOf: async (slug: string) => folderOf(slug && (await find(slug)).slug),
    find,
    list: async () => (await all()).filter(({ isEnded }) => !isEnded),
    /** One that exists already, or did once, is the same business. */
    async create(name: string): Promise<Company> {
      const label = collapseWhitespace(name)
      if (!label) throw new Refusal(400, 'Der Name fehlt', { code: 'NAME_MISSING' })
      const known = (await all()).find((company) => sameNormalizedText(company.label, label))
      const slug = known?.slug ?? (await makeFolder(slugOf(label)))
      await write(slug, { label })
      return { slug, label }
    },
    end: async ({ slug, label }: Company) => write(slug, { label, isEnded: true }),
  }
}

/** Empty for the first business. */
export async function findCompanyName(profileFolder: string) {
  const companies = await openCompanies(dirname(profileFolder)).list()
  return companies.find(({ slug }) => slug === slugOfFolder(profileFolder))?.label ?? ''
}
