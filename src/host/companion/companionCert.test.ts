/*
 * Checks what a generated certificate contains and when a stored one is used again. A map stands
 * in for the private folder, so successive loads on one folder share what was written, while a new
 * folder forces a new certificate.
 */
import { X509Certificate } from 'node:crypto'
import { expect, test, vi } from 'vitest'
import { loadCompanionCert } from './companionCert'

const DAY_MS = 24 * 60 * 60 * 1000

function createFolder() {
  const files = new Map<string, string>()
  return {
    files,
    // A missing file reads as empty text, as CertFolder demands.
    read: async (name: string) => files.get(name) ?? '',
    write: async (name: string, text: string) => void files.set(name, text),
  }
}

test('a phone can check the certificate, and no browser refuses its number or its length', async () => {
  const folder = createFolder()
  const { cert, key } = await loadCompanionCert(folder, ['192.168.1.20', '127.0.0.1'])
  const read = new X509Certificate(cert)
  expect(read.subject).toBe('CN=Zelvano Photo Companion')
  expect(read.subjectAltName).toBe(
    'DNS:localhost, IP Address:127.0.0.1, IP Address:0.0.0.0, IP Address:192.168.1.20',
  )
  // Node lists the extended key usages here; this one is server authentication.
  expect(read.keyUsage).toEqual(['1.3.6.1.5.5.7.3.1'])
  expect(read.verify(read.publicKey)).toBe(true)
  expect(key).toContain('BEGIN PRIVATE KEY')
  // The start lies one day back and the end 800 days ahead, which makes 801.
  const days = (Date.parse(read.validTo) - Date.parse(read.validFrom)) / DAY_MS
  expect(days).toBeGreaterThan(700)
  expect(days).toBeLessThan(825)
  const other = await loadCompanionCert(createFolder(), [])
  expect(new X509Certificate(other.cert).serialNumber).not.toBe(read.serialNumber)
})

test('phones are asked to trust a new one only when they must', async () => {
  const folder = createFolder()
  const load = async (...ips: string[]) => (await loadCompanionCert(folder, ips)).cert
  const first = await load('192.168.1.20', '10.0.0.5')
  // The order of the addresses does not matter, but a missing one does.
  expect(await load('10.0.0.5', '192.168.1.20')).toBe(first)
  const second = await load('10.0.0.5')
  expect(second).not.toBe(first)

  // After 769 days 31 are left, more than the 30 that trigger renewal; two days later 29 are left.
  // Only Date is faked, so real timers keep running.
  vi.useFakeTimers({ now: Date.now() + 769 * DAY_MS, toFake: ['Date'] })
  try {
    expect(await load('10.0.0.5')).toBe(second)
    vi.setSystemTime(Date.now() + 2 * DAY_MS)
    expect(await load('10.0.0.5')).not.toBe(second)
  } finally {
    vi.useRealTimers()
  }
  // As earlier releases left it, valid for ten years.
  const { validUntil: _, ...old } = JSON.parse(folder.files.get('companion-sans.json') ?? '')
  // A missing validUntil becomes NaN, and no comparison with NaN is true, so it never counts as
  // fresh.
  folder.files.set('companion-sans.json', JSON.stringify(old))
  const third = folder.files.get('companion-cert.pem')
  expect(await load('10.0.0.5')).not.toBe(third)
})
