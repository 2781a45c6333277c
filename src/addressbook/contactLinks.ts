import { listAddressLines } from '../engine/regions/regionTexts'
import { isAndroid } from '../host/detect'

type Address = { street?: string; postalCode?: string; city?: string; state?: string }

/** "Bahnhofstrasse 1, 7000 Chur"; what is missing leaves no comma. */
export const writeAddress = (address: Address | undefined, region: string | undefined) =>
  listAddressLines(address, region).join(', ')

export const phoneLink = (phone: string | undefined) =>
  phone && `tel:${phone.replace(/\(0\)|[^+\d]/g, '')}`

/** An address can come from a partner's file, and bring further fields of a mail: `?bcc=…`. */
export const mailLink = (address: string | undefined) =>
  address && `mailto:${encodeURIComponent(address).replaceAll('%40', '@')}`

/** Most type their site without what stands before it. */
export const siteLink = (site: string | undefined) =>
  site && (/^https?:\/\//i.test(site) ? site : `https://${site}`)

/** On the phone in the map that its owner uses. */
export function mapLink(place: string) {
  const wanted = encodeURIComponent(place)
  return isAndroid()
    ? `geo:0,0?q=${wanted}`
    : `https://www.openstreetmap.org/search?query=${wanted}`
}
