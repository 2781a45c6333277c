import { listAddressLines } from '../../engine/regions/regionTexts'
import type { InsurerOffice, InsurerRecord } from '../types/insurer'
import { findInsurer, normalizeInsurerName } from './insurerNames'

/** "Alpina" was typed for "Alpina Versicherungen AG", unless another one begins so too. */
function findByShortName(insurers: readonly InsurerRecord[], name: string) {
  const wanted = normalizeInsurerName(name)
  const found = insurers.filter(
    ({ archivedAt, companyName }) =>
      !archivedAt && `${normalizeInsurerName(companyName)} `.startsWith(`${wanted} `),
  )
  return wanted && found.length === 1 ? found[0] : undefined
}

/** Also one that was put away since: the paper goes to it all the same. */
export const findInsurerOfJob = (
  insurers: readonly InsurerRecord[],
  name: string | null | undefined,
): InsurerRecord | undefined =>
  findInsurer(name, insurers) ??
  insurers.find(({ companyName }) => name && companyName === name) ??
  findByShortName(insurers, name ?? '')

const OFFICE_MARK = ' — '

/** Papers name the office behind the insurer. */
export const withoutOffice = (name: string | null | undefined) => name?.split(OFFICE_MARK)[0]

/**
 * Whether a paper that names an insurer is for the one of a job; each may name nobody. Where the address
 * book doesn't know both, their names decide: "Alpina" is "Alpina Versicherungen".
 */
export function isForInsurer(
  insurers: readonly InsurerRecord[],
  named: string | null | undefined,
  insurerOfJob: string | null | undefined,
) {
  const names = [withoutOffice(named), insurerOfJob]
  const [one, other] = names.map((name) => findInsurerOfJob(insurers, name))
  if (one && other) return one === other
  const [first = '', second = ''] = names.map(normalizeInsurerName)
  return (
    !first ||
    !second ||
    `${first} `.startsWith(`${second} `) ||
    `${second} `.startsWith(`${first} `)
  )
}

export const findOffice = (insurer: InsurerRecord | undefined, officeId: string | undefined) =>
  insurer?.offices?.find(({ id }) => officeId && id === officeId)

/** Who a paper for the insurer of a job goes to. An office without an address has that of the head office. */
export function resolveInsurerAddress(
  insurers: readonly InsurerRecord[],
  insurerName: string | null | undefined,
  { officeId, region }: { officeId?: string | undefined; region?: string | undefined } = {},
) {
  const insurer = findInsurerOfJob(insurers, insurerName)
  if (!insurer) return { name: insurerName ?? '', addressBlock: '' }
  const office = findOffice(insurer, officeId)
  const write = (place: InsurerRecord | InsurerOffice | undefined) =>
    listAddressLines(place, region).join('\n')
  return {
    name: [insurer.companyName, office?.name?.trim()].filter(Boolean).join(OFFICE_MARK),
    addressBlock: write(office) || write(insurer),
  }
}
