import { cleanup, fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { afterEach, expect, it, vi } from 'vitest'
import { currentTexts } from '../storage/stores/currentTexts'
import { readSigning, type Signing, SigningFields, startSigning } from './SigningFields'

afterEach(cleanup)

/** It draws on a canvas, which only a browser has. */
vi.mock('signature_pad', () => ({
  default: class {
    on() {}
    off() {}
    clear() {}
    addEventListener() {}
  },
}))

const t = currentTexts()
const drawn = { ...startSigning({ signedBy: 'Anna Muster', place: ' Bern ' }), signature: 'data:a' }

it.each<[string, Signing, object | string]>([
  [
    'nothing',
    { ...drawn, signature: ' ' },
    { signature: '', signatureType: 'none', signedBy: 'Anna Muster', place: 'Bern' },
  ],
  [
    'a drawing',
    drawn,
    { signature: 'data:a', signatureType: 'canvas', signedBy: 'Anna Muster', place: 'Bern' },
  ],
  ['a drawing of nobody', { ...drawn, signedBy: ' ' }, t.printedNameRequired],
  ['a typed name', { ...drawn, mode: 'typed' }, t.abtretungTypedNameConsent],
  [
    'a typed name with consent, on a paper without a place',
    { mode: 'typed', signature: ' A. Muster ', hasConsent: true, signedBy: '' },
    { signature: 'A. Muster', signatureType: 'typed', signedBy: 'A. Muster' },
  ],
  [
    'a typed name that stands alone on its paper',
    { ...drawn, mode: 'typed', signature: 'B. Keller', hasConsent: true, hasOneName: true },
    { signature: 'B. Keller', signatureType: 'typed', signedBy: 'B. Keller', place: 'Bern' },
  ],
])('reads %s', (_what, signing, expected) => {
  if (typeof expected === 'string') expect(() => readSigning(signing, t)).toThrow(expected)
  else expect(readSigning(signing, t)).toStrictEqual(expected)
})

it('a paper can ask for a signature', () => {
  const unsigned = startSigning({ signedBy: 'Anna Muster' })
  expect(() => readSigning(unsigned, t, { isRequired: true })).toThrow(t.signatureRequired)
})

let shown = drawn

function Paper() {
  const [signing, setSigning] = useState(drawn)
  shown = signing
  return <SigningFields label="Kunde" value={signing} onChange={setSigning} />
}

it('a name typed in place of the drawing is what is kept', () => {
  render(<Paper />)
  fireEvent.click(screen.getByRole('radio', { name: t.nameEingeben }))
  expect(shown).toMatchObject({ mode: 'typed', signature: '' })
  const name = screen.getByRole('textbox', { name: t.nameEingeben })
  fireEvent.change(name, { target: { value: 'A. Muster' } })
  fireEvent.click(screen.getByRole('checkbox'))
  expect(readSigning(shown, t)).toMatchObject({ signature: 'A. Muster', signatureType: 'typed' })
})
