/*
 * Holds the sender, car, logo, seal, signature and photos that the sample documents share.
 * Pictures are drawn as SVG and embedded as data URLs, so the samples need no image files. Other
 * modules use the same objects, so make a variant by spreading a copy, not by changing them.
 */
import type { PhotoRecord } from '../../records/types/photo'
import type { AppSettings } from '../../records/types/settings'

/**
 * `svg` starts inside the opening tag: first the remaining attributes with their closing bracket,
 * then the content. btoa throws on characters above U+00FF, so a name such as Łukasz cannot be
 * written into a picture this way.
 */
const picture = (type: string, svg: string) =>
  `data:image/${type};base64,${btoa(`<svg xmlns="http://www.w3.org/2000/svg" ${svg}</svg>`)}`

const LOGO = picture(
  'svg+xml',
  'width="240" height="64" viewBox="0 0 240 64"><path d="M4 44c18-34 62-34 92-14l26 6v12H4z" fill="#1d4f7c"/><text x="132" y="46" font-family="sans-serif" font-size="26" font-weight="700" fill="#1d4f7c">Muster</text>',
)

export const sampleSeal = picture(
  'svg+xml',
  'width="150" height="150" viewBox="0 0 150 150"><circle cx="75" cy="75" r="70" fill="none" stroke="#1d4f7c" stroke-width="5"/><text x="75" y="84" text-anchor="middle" font-family="sans-serif" font-size="22" font-weight="700" fill="#1d4f7c">QUALITY</text>',
)

export const sampleSignature = picture(
  'svg+xml',
  'width="420" height="160" viewBox="0 0 420 160"><path d="M20 110c40-90 60-90 50-20s30 20 50-20 20 50 45 20 20-40 40-10 30 20 50-5 40-30 60 0 50 20 85-15" fill="none" stroke="#1a1a2e" stroke-width="3"/>',
)

/**
 * Variants laid over this keep each key they do not name. A sample for another country still
 * carries the Swiss IBAN unless it sets `iban` itself.
 */
export const SAMPLE_SETTINGS: AppSettings = {
  region: 'CH',
  language: 'de',
  logo: LOGO,
  logoMaxHeight: 64,
  company: 'Dellenwerk Muster AG',
  street: 'Bahnhofstrasse 12',
  postalCode: '8640',
  city: 'Rapperswil',
  phone: '+41 55 123 45 67',
  email: 'werkstatt@example.com',
  website: 'www.example.com',
  bankName: 'Musterbank Zürich',
  iban: 'CH93 0076 2011 6238 5295 7',
  swift: 'MUSTCHZZ',
  vatNumber: 'CHE-123.456.789 MWST',
  inhaber: 'Łukasz Müller',
}

export const SAMPLE_CAR = {
  make: 'Škoda',
  model: 'Octavia Combi',
  year: '2021',
  color: 'Quarzgrau',
  licensePlate: 'ZH 123456',
  chassisNr: 'TMBJJ7NE8L0123456',
}

/**
 * Three photos are enough to see the differences: the first is landscape, the second portrait, the
 * third landscape with a rotation of 90. The number drawn in the picture is index + 1, while the
 * id is the index itself.
 */
function samplePhoto(index: number): PhotoRecord {
  const [width, height] = index % 3 === 1 ? [900, 1200] : [1200, 900]
  const svg = `width="${width}" height="${height}"><rect width="100%" height="100%" fill="hsl(${index * 47} 25% 70%)"/><circle cx="50%" cy="50%" r="180" fill="hsl(${index * 47} 25% 55%)"/><text x="50%" y="20%" font-size="90" text-anchor="middle" font-family="sans-serif">${index + 1}</text>`
  return {
    id: String(index),
    compressedDataUrl: picture('svg+xml', svg),
    caption: index % 2 === 0 ? `Motorhaube, Delle ${index + 1} von oben` : '',
    rotation: index === 2 ? 90 : 0,
  }
}

export const samplePhotos = (count: number) =>
  Array.from({ length: count }, (_, index) => samplePhoto(index))
