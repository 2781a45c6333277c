import 'reflect-metadata'
import {
  BasicConstraintsExtension,
  ExtendedKeyUsage,
  ExtendedKeyUsageExtension,
  KeyUsageFlags,
  KeyUsagesExtension,
  PemConverter,
  SubjectAlternativeNameExtension,
  X509CertificateGenerator,
} from '@peculiar/x509'
import { isRecord } from '../../engine/values'
import { parseJsonOrNull } from '../../utils/json'

export type CompanionCert = { key: string; cert: string; sanIps: string[] }

/** The private folder of the application on this device. */
export type CertFolder = {
  /** Empty when there is none. */
  read: (name: string) => Promise<string>
  write: (name: string, text: string) => Promise<void>
}

const FILES = {
  key: 'companion-key.pem',
  cert: 'companion-cert.pem',
  sans: 'companion-sans.json',
}

const DAY_MS = 24 * 60 * 60 * 1000

/** Phones refuse one that is valid for longer than 825 days. */
const VALID_DAYS = 800
const RENEWED_DAYS_BEFORE = 30

const ALGORITHM = {
  name: 'RSASSA-PKCS1-v1_5',
  hash: 'SHA-256',
  publicExponent: new Uint8Array([1, 0, 1]),
  modulusLength: 2048,
}

/** Its number is drawn anew each time: a browser refuses one that it knows from another certificate. */
async function generate(sanIps: string[], validUntil: number): Promise<CompanionCert> {
  // Pages without a secure address have none.
  if (!(crypto as Partial<Crypto>).subtle) {
    throw new Error('Der Kryptographie-Dienst ist nicht verfügbar.')
  }
  const keys = await crypto.subtle.generateKey(ALGORITHM, true, ['sign', 'verify'])
  const certificate = await X509CertificateGenerator.createSelfSigned({
    name: 'CN=Zelvano Photo Companion',
    notBefore: new Date(Date.now() - DAY_MS),
    notAfter: new Date(validUntil),
    signingAlgorithm: ALGORITHM,
    keys,
    extensions: [
      new BasicConstraintsExtension(false, undefined, true),
      new KeyUsagesExtension(KeyUsageFlags.digitalSignature | KeyUsageFlags.keyEncipherment, true),
      new ExtendedKeyUsageExtension([ExtendedKeyUsage.serverAuth], true),
      new SubjectAlternativeNameExtension([
        { type: 'dns', value: 'localhost' },
        ...sanIps.map((value) => ({ type: 'ip' as const, value })),
      ]),
    ],
  })
  const key = await crypto.subtle.exportKey('pkcs8', keys.privateKey)
  return { key: PemConverter.encode(key, 'PRIVATE KEY'), cert: certificate.toString('pem'), sanIps }
}

const isSameSet = (a: readonly unknown[], b: readonly string[]) =>
  a.length === b.length && b.every((one) => a.includes(one))

async function readStored(folder: CertFolder, wanted: string[]): Promise<CompanionCert | null> {
  const [key, cert, sans] = await Promise.all([
    folder.read(FILES.key),
    folder.read(FILES.cert),
    folder.read(FILES.sans),
  ])
  const about = parseJsonOrNull(sans)
  if (!key || !cert || !isRecord(about) || about.version !== 1) return null
  // Those without a last day are valid for ten years, which phones refuse.
  const isFresh = Number(about.validUntil) - Date.now() > RENEWED_DAYS_BEFORE * DAY_MS
  const isMeant = Array.isArray(about.sanIps) && isSameSet(about.sanIps, wanted)
  return isFresh && isMeant ? { key, cert, sanIps: wanted } : null
}

/** The same one as long as the device keeps its addresses: each new one makes every phone warn again. */
export async function loadCompanionCert(
  folder: CertFolder,
  ips: readonly string[],
): Promise<CompanionCert> {
  const wanted = [...new Set(['127.0.0.1', '0.0.0.0', ...ips])]
  const stored = await readStored(folder, wanted).catch(() => null)
  if (stored) return stored
  const validUntil = Date.now() + VALID_DAYS * DAY_MS
  const made = await generate(wanted, validUntil)
  // The key alone fits no certificate, so what tells that all is there comes last.
  await folder.write(FILES.sans, '')
  await folder.write(FILES.key, made.key)
  await folder.write(FILES.cert, made.cert)
  await folder.write(
    FILES.sans,
    JSON.stringify({ version: 1, sanIps: wanted, validUntil }, null, 2),
  )
  return made
}
