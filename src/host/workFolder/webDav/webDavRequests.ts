import { base64ToByteArray } from '../../../utils/base64'
import { wait } from '../../../utils/wait'
import { Refusal } from '../../refusal'
import { PIN_MISMATCH } from '../jobFolderOperations'
import { type WebDavRequest, type WebDavResponse, ZelvanoWebDav } from './webDavPlugin'

/** Cloud servers that still have to fetch the file themselves answer 424 meanwhile. */
const NOT_READY = 424
const NOT_READY_PAUSES_MS = [250, 500, 1000]

const ALL_PROPERTIES =
  '<?xml version="1.0" encoding="utf-8"?>\n<D:propfind xmlns:D="DAV:"><D:allprop/></D:propfind>'

/** Apache asks for a slash after the name of a folder, which other servers do not need. */
const wantsSlash = ({ method, path }: WebDavRequest, { status }: WebDavResponse) =>
  status === 301 && !path.endsWith('/') && ['PROPFIND', 'MOVE', 'DELETE'].includes(method)

/** Throws when there was no response. */
export async function sendDav(request: WebDavRequest): Promise<WebDavResponse> {
  const response = await ZelvanoWebDav.request(request)
  if (wantsSlash(request, response)) return sendDav({ ...request, path: `${request.path}/` })
  if (response.success) return response
  const { code, error } = response
  if (code === 'EPIN') {
    throw new Refusal(PIN_MISMATCH, error || 'Zertifikat-Pin stimmt nicht überein.', { code })
  }
  throw new Refusal(500, error || `${request.method} fehlgeschlagen`, code ? { code } : {})
}

/** No status that would look like a success. */
export function unexpectedStatus(method: string, status = 500) {
  return new Refusal(status < 300 ? 500 : status, `${method} unerwarteter Status ${status}`)
}

export const stripWeakEtagPrefix = (etag: string) => etag.replace(/^W\//, '')

export function entityTagOf({ headers = {} }: WebDavResponse) {
  const name = Object.keys(headers).find((header) => header.toLowerCase() === 'etag')
  const etag = name && headers[name]
  return etag ? stripWeakEtagPrefix(etag) : undefined
}

export const propfind = (path: string, depth: '0' | '1') =>
  sendDav({
    method: 'PROPFIND',
    path,
    headers: { Depth: depth, 'Content-Type': 'application/xml; charset=utf-8' },
    body: ALL_PROPERTIES,
    bodyEncoding: 'utf8',
  })

export async function davPathExists(path: string) {
  const { status } = await propfind(path, '0')
  if (status === 207) return true
  if (status === 404) return false
  throw new Error(`PROPFIND unerwarteter Status ${status}`)
}

export async function davGetWithRetry(
  path: string,
  options: Pick<WebDavRequest, 'headers' | 'maxResponseBytes'> = {},
) {
  const get = () =>
    sendDav({
      method: 'GET',
      path,
      responseEncoding: 'base64',
      ...options,
    })
  let response = await get()
  for (const pause of NOT_READY_PAUSES_MS) {
    if (response.status !== NOT_READY) break
    await wait(pause)
    response = await get()
  }
  return response
}

/** Null for a file that is not there; every other failure is thrown. */
export async function getDavFile(path: string, maxResponseBytes?: number) {
  const limit = maxResponseBytes === undefined ? {} : { maxResponseBytes }
  const response = await davGetWithRetry(path, limit)
  const { status, body: base64 = '' } = response
  if (status === 404) return null
  if (status === 413) {
    const error = 'Datei zu gross — Lesen übersprungen (OOM-Schutz)'
    throw new Refusal(status, error, { code: 'ECONTENTTOOLARGE' })
  }
  if (status !== 200) throw unexpectedStatus('GET', status)
  return { base64, etag: entityTagOf(response), bytes: () => base64ToByteArray(base64) }
}

/** Null also when the server does not answer. */
export async function davHeadEntityTag(path: string) {
  try {
    const response = await sendDav({ method: 'HEAD', path })
    return (response.status === 200 && entityTagOf(response)) || null
  } catch {
    return null
  }
}

/** Each write asks for its folder, and Apache lets whoever leaves out the slash ask twice. */
const folderExists = (folder: string) => davPathExists(`${folder}/`)

export async function ensureDavParentCollections(path: string) {
  const folders = path.split('/').filter(Boolean).slice(0, -1)
  if (folders.length === 0 || (await folderExists(folders.join('/')))) return
  for (const [index] of folders.entries()) {
    const folder = folders.slice(0, index + 1).join('/')
    if (await folderExists(folder)) continue
    const { status } = await sendDav({ method: 'MKCOL', path: folder })
    // Somebody may have been faster, and each server has its own answer to that.
    if (status !== 200 && status !== 201 && !(await folderExists(folder))) {
      throw new Error(`MKCOL ${folder} unerwarteter Status ${status}`)
    }
  }
}
