/*
 * Checks what finishInsurer makes of a filled form compared with the row before.
 */
import { expect, test } from 'vitest'
import { finishInsurer } from './insurerForm'

test('an insurer is stored without blanks around and without empty branches', () => {
  const before = { id: 1, companyName: 'Helvetia', source: 'fair' }
  // Branch b has only a postal code and goes; c has an email and stays, with an empty name. The
  // city, absent here, is stored as an empty text.
  const form = {
    ...before,
    companyName: ' Helvetia Versicherungen ',
    offices: [
      { id: 'a', name: ' Chur ', postalCode: ' ' },
      { id: 'b', postalCode: '7000' },
      { id: 'c', email: 'chur@example.ch' },
    ],
  }
  expect(finishInsurer(form, before)).toMatchObject({
    id: 1,
    source: 'fair',
    companyName: 'Helvetia Versicherungen',
    formerNames: ['Helvetia'],
    city: '',
    offices: [
      { id: 'a', name: 'Chur' },
      { id: 'c', name: '', email: 'chur@example.ch' },
    ],
  })
})

test('without branches none are stored, and a name taken back is no former one', () => {
  const renamed = { id: 1, companyName: 'New', formerNames: ['Old'] }
  // Old and New are both collected as former names, then Old goes because it is the current one
  // again.
  const saved = finishInsurer({ ...renamed, companyName: 'Old', offices: [] }, renamed)
  expect(saved.formerNames).toEqual(['New'])
  expect(saved).not.toHaveProperty('offices')
})
