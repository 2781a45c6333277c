/*
 * Checks the points given to an address and its interface, and the order that follows from them.
 */
import { expect, test } from 'vitest'
import { rankLanCandidates, scoreLanCandidate } from './lanCandidates'

test.each([
  ['wlan0', '192.168.1.20', 35],
  ['Wi-Fi', '192.168.1.5', 35],
  ['Ethernet', '192.168.0.10', 30],
  ['ethernet0', '10.1.1.1', 12],
  ['vEthernet (WSL)', '172.28.1.1', -45],
  ['ap0', '192.168.43.1', 33],
  ['eth0', '10.0.0.5', 27],
  ['rmnet_data0', '10.12.0.3', -18],
  ['docker0', '172.17.0.1', -45],
  ['tailscale0', '100.101.2.3', -50],
  ['wlan0', '169.254.7.7', -5],
  ['wlan0', '172.20.10.4', 32],
])('%s with %s scores %i', (iface, ip, score) => {
  expect(scoreLanCandidate({ iface, ip })).toBe(score)
})

test('the likeliest address comes first, and equal ones keep their order', () => {
  const candidates = [
    { iface: 'docker0', ip: '172.17.0.1' },
    { iface: 'wlan1', ip: '192.168.2.2' },
    { iface: 'wlan0', ip: '192.168.1.2' },
  ]
  // Both wlan interfaces score 35, so the stable sort keeps wlan1 first.
  const order = rankLanCandidates(candidates).map(({ iface }) => iface)
  expect(order).toEqual(['wlan1', 'wlan0', 'docker0'])
})
