import type { Maybe, RegionCode } from '../types'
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
  /** Gets the sample invoice. */
  customer: { name: string; street: string; postalCode: string; city: string; state?: string }
}

const CONTACTS: { readonly [region in RegionCode]: ContactPlaceholders } = {
  CH: {
    phone: '+41 XX XXX XX XX',
    email: 'info@example.ch',
    website: 'www.example.ch',
    plate: 'ZH 123456',
    bank: 'Musterbank',
    iban: 'CH93 0076 2011 6238 5295 7',
    swift: 'BANKCHZZXXX',
    customer: {
      name: 'Max Muster',
      street: 'Musterstrasse 1',
      postalCode: '8000',
      city: 'Musterstadt',
    },
  },
  DE: {
    phone: '+49 30 1234567',
    email: 'info@example.de',
    website: 'www.example.de',
    plate: 'B-AB 1234',
    bank: 'Musterbank',
    iban: 'DE89 3704 0044 0532 0130 00',
    swift: 'BANKDEFFXXX',
    customer: {
      name: 'Max Muster',
      street: 'Musterstraße 1',
      postalCode: '12345',
      city: 'Musterstadt',
    },
  },
  AT: {
    phone: '+43 1 1234567',
    email: 'info@example.at',
    website: 'www.example.at',
    plate: 'W-12345A',
    bank: 'Musterbank',
    iban: 'AT61 1904 3002 3457 3201',
    swift: 'BANKATWWXXX',
    customer: {
      name: 'Max Muster',
      street: 'Musterstraße 1',
      postalCode: '1010',
      city: 'Musterstadt',
    },
  },
  BE: {
    phone: '+32 2 123 45 67',
    email: 'info@example.be',
    website: 'www.example.be',
    plate: '1-ABC-234',
    bank: 'Voorbeeldbank',
    iban: 'BE68 5390 0754 7034',
    swift: 'BANKBEBB',
    customer: {
      name: 'Jan Voorbeeld',
      street: 'Voorbeeldstraat 1',
      postalCode: '1000',
      city: 'Voorbeeldstad',
    },
  },
  NL: {
    phone: '+31 20 123 4567',
    email: 'info@example.nl',
    website: 'www.example.nl',
    plate: 'AB-123-C',
    bank: 'Voorbeeldbank',
    iban: 'NL04 BANK 0417 1643 00',
    swift: 'BANKNL2A',
    customer: {
      name: 'Jan Voorbeeld',
      street: 'Voorbeeldstraat 1',
      postalCode: '1234 AB',
      city: 'Voorbeeldstad',
    },
  },
  IT: {
    phone: '+39 06 1234 5678',
    email: 'info@example.it',
    website: 'www.example.it',
    plate: 'AB123CD',
    bank: 'Banca Esempio',
    iban: 'IT60 X054 2811 1010 0000 0123 456',
    swift: 'BANKITMM',
    customer: {
      name: 'Mario Esempio',
      street: 'Via Esempio 1',
      postalCode: '00100',
      city: 'Esempio',
    },
  },
  AU: {
    phone: '+61 412 345 678',
    email: 'info@example.com.au',
    website: 'www.example.com.au',
    plate: 'ABC 123',
    bank: 'Sample Bank',
    iban: '',
    swift: '',
    customer: {
      name: 'Alex Sample',
      street: '1 Sample Street',
      postalCode: '2000',
      city: 'Sampletown',
      state: 'NSW',
    },
  },
}

export function getContactPlaceholders(region: Maybe<string>): ContactPlaceholders {
  return ownEntry<ContactPlaceholders>(CONTACTS, region) ?? CONTACTS.CH
}
