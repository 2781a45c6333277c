/** An IPv4 address of this device, and the network interface as the system names it. */
export type LanCandidate = { ip: string; iface: string }

const VIRTUAL =
  /vethernet|virtual|hyper-?v|vmware|vbox|wsl|docker|tailscale|hamachi|zerotier|openvpn|wireguard|tap|tun|loopback|npcap|bluetooth|radmin|hotspot\s*shield/i

const MOBILE_DATA = /^(rmnet|ccmni|pdp_ip)/i

type Rule = [test: RegExp, points: number]

/** Of each list only the first rule that fits counts. */
const BY_NAME: Rule[] = [
  [/wi-?fi|wireless|wlan/i, 20],
  [/^ap\d/i, 18],
  [/^(ethernet(\s.*)?|eth\d*)$/i, 15],
]

const BY_ADDRESS: Rule[] = [
  [/^192\.168\./, 15],
  // A phone that shares its connection gives out the second one.
  [/^(10\.|172\.20\.10\.)/, 12],
  [/^172\.(1[6-9]|2\d|3[01])\./, -15],
  [/^100\.(6[4-9]|[7-9]\d|1[01]\d|12[0-7])\./, -20],
  // Nobody gave this device an address.
  [/^169\.254\./, -25],
]

const pointsOf = (rules: Rule[], text: string) => rules.find(([test]) => test.test(text))?.[1] ?? 0

/** How likely a phone in the same house reaches it. */
export const scoreLanCandidate = ({ ip, iface }: LanCandidate) =>
  pointsOf(BY_NAME, iface) +
  (VIRTUAL.test(iface) ? -30 : 0) +
  (MOBILE_DATA.test(iface) ? -30 : 0) +
  pointsOf(BY_ADDRESS, ip)

export const rankLanCandidates = (candidates: readonly LanCandidate[]) =>
  [...candidates].sort((a, b) => scoreLanCandidate(b) - scoreLanCandidate(a))
