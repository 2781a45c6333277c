import { encodePath } from '../../host/workFolder/vaultPaths'
import { isNearbyHost } from '../../utils/nearbyHost'

/** Each segment is encoded: a "#" in a name would cut the address off. */
export function joinWebDavUrl(rootAddress: string, path: string) {
  const root = rootAddress.replace(/\/+$/, '')
  const below = path.replace(/^\/+|\/+$/g, '')
  return below ? `${root}/${encodePath(below)}` : root
}

/** As people write it; the phone wants to know how to speak to it. */
export function toServerAddress(typed: string) {
  const address = typed.trim()
  return /^https?:\/\//i.test(address) || !address ? address : `https://${address}`
}

/** Whether the password would go through the open internet, or to a stranger's server, in clear. */
export const isPlainAddress = (typed: string) =>
  /^\s*http:/i.test(typed) && URL.canParse(typed) && !isNearbyHost(new URL(typed).hostname)

/** As people read it. The path of a folder on a disk stays as it is. */
export function readableAddress(address: string) {
  if (!/^https?:/i.test(address)) return address
  try {
    return decodeURI(address).replaceAll('%23', '#')
  } catch {
    return address
  }
}
