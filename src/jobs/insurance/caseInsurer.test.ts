/*
 * Checks to which address and email a claim goes, depending on the chosen office and on what the
 * customer signed. Address and email fall back separately, from office to assignment to head
 * office.
 */
import { beforeAll, expect, test } from 'vitest'
import { useMasterLists } from '../../storage/stores/masterLists'
import { getCaseInsurer } from './caseInsurer'

beforeAll(() =>
  useMasterLists.setState({
    insuranceCompanies: [
      {
        companyName: 'Alpina',
        city: 'Bern',
        email: 'bern@example.com',
        offices: [
          { id: 'zh', name: 'Zürich', city: 'Zürich', email: 'zh@example.com' },
          { id: 'bs', name: 'Basel' },
        ],
      },
    ],
  }),
)

/**
 * Names no insurer and therefore counts for Alpina; the row that adds 'Helvia' is ignored in
 * favour of the head office.
 */
const signed = { insuranceAddress: 'Chur', insuranceEmail: 'chur@example.com' }

test.each([
  ['its head office', undefined, undefined, 'Bern', 'bern@example.com'],
  ['as the customer signed it', undefined, signed, 'Chur', 'chur@example.com'],
  [
    'its head office, not to whom it was signed before',
    undefined,
    { ...signed, insuranceCompany: 'Helvia' },
    'Bern',
    'bern@example.com',
  ],
  ['the chosen office', 'zh', signed, 'Zürich', 'zh@example.com'],
  ['an office without an address', 'bs', signed, 'Chur', 'chur@example.com'],
])('a claim goes to %s', (_, officeId, assignment, addressBlock, email) => {
  // Office 'bs' has neither city nor email, so both come from the signed paper.
  const job = { id: 'a', estimatePayload: { vehicle: { insurance: 'Alpina' } } }
  expect(getCaseInsurer(job, { officeId, assignment })).toMatchObject({ addressBlock, email })
})
