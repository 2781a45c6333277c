/** No name server of the internet answers for them. */
const OWN_NAME = /^[^.]+$|(^|\.)(local|lan|home|internal|home\.arpa|fritz\.box)$/

const PRIVATE_V4 =
  /^(10|127|192\.168|169\.254|172\.(1[6-9]|2\d|3[01])|100\.(6[4-9]|[7-9]\d|1[01]\d|12[0-7]))\./
const PRIVATE_V6 = /^(::1$|f[cd]|fe[89ab])/

/**
 * Whether its name alone says that a server stands next door. Where a public name leads, anybody can say
 * in a strange network: only such a server may be told a password without TLS.
 */
export function isNearbyHost(typed: string) {
  const host = typed
    .trim()
    .toLowerCase()
    .replace(/^\[(.*)\]$/, '$1')
    .replace(/\.$/, '')
  if (host.includes(':')) return PRIVATE_V6.test(host)
  return /^[\d.]+$/.test(host) ? PRIVATE_V4.test(host) : OWN_NAME.test(host)
}
