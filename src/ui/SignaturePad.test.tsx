import { cleanup, render } from '@testing-library/react'
import { afterEach, expect, test, vi } from 'vitest'

/** The library draws on a canvas, which only a browser has. */
const pad = vi.hoisted(() => ({
  endStroke: () => {},
  clear: vi.fn(),
}))
vi.mock('signature_pad', () => ({
  default: class {
    clear = pad.clear
    on() {}
    off() {}
    addEventListener(_type: string, hear: () => void) {
      pad.endStroke = hear
    }
  },
}))

vi.mock('./drawnLines', () => ({ readDrawnLines: () => 'data:own' }))

const { SignaturePad } = await import('./SignaturePad')

afterEach(() => {
  cleanup()
  vi.restoreAllMocks()
  vi.unstubAllGlobals()
})

/** It is there at once. */
class LoadedImage {
  width = 600
  height = 200
  onload = () => {}
  set src(_address: string) {
    this.onload()
  }
}

function watchArea(width: number, height: number) {
  const area = HTMLCanvasElement.prototype
  const drawImage = vi.fn()
  vi.stubGlobal('Image', LoadedImage)
  vi.spyOn(area, 'clientWidth', 'get').mockReturnValue(width)
  vi.spyOn(area, 'clientHeight', 'get').mockReturnValue(height)
  vi.spyOn(area, 'getContext').mockReturnValue({ scale() {}, drawImage } as never)
  return drawImage
}

test('only a signature from elsewhere is painted, not the stroke just drawn', () => {
  const drawImage = watchArea(300, 200)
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
  // It was drawn on a wider area, and is not squeezed.
  expect(drawImage).toHaveBeenCalledExactlyOnceWith(expect.anything(), 0, 75, 300, 100)
  rerender(show(''))
  expect(pad.clear).toHaveBeenCalledTimes(2)
})
