import type { CompanyProfile } from '../records/types/companyProfile'
import { errorText } from '../utils/errorText'
import { getHostBridge } from './detect'
import { type HostReply, isSuccess } from './hostReply'

const getProfilesBridge = () => getHostBridge()?.profiles

export const isMultiCompanyAvailable = () => getProfilesBridge() !== undefined

export class CompanyError extends Error {
  override readonly name = 'CompanyError'
  /** The host's own, else "UNSUPPORTED_PLATFORM", "LAUNCH_FAILED" or "UNKNOWN". */
  readonly code: string

  constructor(code: string, message?: string) {
    super(message || code)
    this.code = code
  }
}

type Bridge = NonNullable<ReturnType<typeof getProfilesBridge>>

async function ask<Body extends object>(
  call: (bridge: Bridge) => Promise<HostReply<Body>>,
  codeOfBrokenCall = 'UNKNOWN',
) {
  const bridge = getProfilesBridge()
  if (!bridge) throw new CompanyError('UNSUPPORTED_PLATFORM')
  const reply = await call(bridge).catch((failure: unknown) => {
    throw new CompanyError(codeOfBrokenCall, errorText(failure))
  })
  if (isSuccess(reply)) return reply.body
  throw new CompanyError(reply.body.code || 'UNKNOWN', reply.body.error)
}

/** Empty also when the host cannot tell. */
export async function listCompanyProfiles(): Promise<CompanyProfile[]> {
  const body = await ask((bridge) => bridge.list()).catch(() => null)
  return Array.isArray(body?.companies) ? body.companies : []
}

/** Answers its slug, with which it can be opened. */
export async function createCompanyProfile(name: string) {
  const { slug } = await ask((bridge) => bridge.create(name))
  if (!slug) throw new CompanyError('UNKNOWN')
  return slug
}

/** Done when its window is open. The job file is imported there. */
export async function launchCompanyProfile(slug: string, jobFilePath?: string) {
  await ask((bridge) => bridge.launch(slug, jobFilePath), 'LAUNCH_FAILED')
}

/** Its data stay. Answers what is gone. */
export async function removeCompanyProfile(slug: string) {
  const { removed } = await ask((bridge) => bridge.remove(slug))
  return Array.isArray(removed) ? removed : []
}
