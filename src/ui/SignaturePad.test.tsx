import { cleanup, render } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'

/** The library draws on a canvas, which only a browser has. */
const pad = vi.hoisted(() => ({
  endStroke: () => {},
  clear: vi.fn(),
  fromDataURL: vi.fn(async () => {}),
}))
vi.mock('signature_pad', () => ({
  default: class {
    clear = pad.clear
    fromDataURL = pad.fromDataURL
    on() {}
    off() {}
    toDataURL = () => 'data:own'
    addEventListener(_type: string, hear: () => void) {
      pad.endStroke = hear
    }
  },
}))

const { SignaturePad } = await import('./SignaturePad')

afterEach(cleanup)

test('only a signature from elsewhere is painted, not the stroke just drawn', () => {
  const onSignatureChange = vi.fn()
  const show = (signatureData: string) => (
    <SignaturePad
      mode="canvas"
      typedConsent={false}
      onModeChange={vi.fn()}
      onTypedConsentChange={vi.fn()}
      {...{ signatureData, onSignatureChange }}
    />
  )
  const { rerender } = render(show(''))
  pad.clear.mockClear()
  pad.endStroke()
  expect(onSignatureChange).toHaveBeenCalledWith('data:own')
  rerender(show('data:own'))
  expect(pad.clear).not.toHaveBeenCalled()

  rerender(show('data:stored'))
  expect(pad.fromDataURL).toHaveBeenCalledWith('data:stored', expect.anything())
  rerender(show(''))
  expect(pad.clear).toHaveBeenCalledTimes(2)
})
