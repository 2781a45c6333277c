import type { Maybe } from '../types'
import { ownEntry } from '../values'

/** Examples shown in empty fields, as somebody there would fill them. */
export type ContactPlaceholders = {
  phone: string
  email: string
  website: string
  plate: string
  bank: string
  iban: string
  swift: string
}

const SWISS_CONTACT: ContactPlaceholders = {
  phone: '+41 XX XXX XX XX',
  email: 'info@example.ch',
  website: 'www.example.ch',
  plate: 'ZH 123456',
  bank: 'Musterbank',
  iban: 'CH93 0076 2011 6238 5295 7',
  swift: 'BANKCHZZXXX',
}

const CONTACTS: { readonly [region: string]: ContactPlaceholders } = {
  DE: {
    phone: '+49 30 1234567',
    email: 'info@example.de',
    website: 'www.example.de',
    plate: 'B-AB 1234',
    bank: 'Musterbank',
    iban: 'DE89 3704 0044 0532 0130 00',
    swift: 'BANKDEFFXXX',
  },
  AT: {
    phone: '+43 1 1234567',
    email: 'info@example.at',
    website: 'www.example.at',
    plate: 'W-12345A',
    bank: 'Musterbank',
    iban: 'AT61 1904 3002 3457 3201',
    swift: 'BANKATWWXXX',
  },
  BE: {
    phone: '+32 2 123 45 67',
    email: 'info@example.be',
    website: 'www.example.be',
    plate: '1-ABC-234',
    bank: 'Voorbeeldbank',
    iban: 'BE68 5390 0754 7034',
    swift: 'BANKBEBB',
  },
  NL: {
    phone: '+31 20 123 4567',
    email: 'info@example.nl',
    website: 'www.example.nl',
    plate: 'AB-123-C',
    bank: 'Voorbeeldbank',
    iban: 'NL04 BANK 0417 1643 00',
    swift: 'BANKNL2A',
  },
  IT: {
    phone: '+39 06 1234 5678',
    email: 'info@example.it',
    website: 'www.example.it',
    plate: 'AB123CD',
    bank: 'Banca Esempio',
    iban: 'IT60 X054 2811 1010 0000 0123 456',
    swift: 'BANKITMM',
  },
  AU: {
    phone: '+61 412 345 678',
    email: 'info@example.com.au',
    website: 'www.example.com.au',
    plate: 'ABC 123',
    bank: 'Sample Bank',
    iban: '',
    swift: '',
  },
}

export function getContactPlaceholders(region: Maybe<string>): ContactPlaceholders {
  return ownEntry(CONTACTS, region) ?? SWISS_CONTACT
}
