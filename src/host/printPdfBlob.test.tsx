import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { printPdfBlob } from './printPdfBlob'

const PDF = new Blob(['%PDF-1.7'], { type: 'application/pdf' })

const share = vi.fn(async (_request: object) => ({}))
const printPdf = vi.fn(async (_request: object) => ({ success: true }))

function openPhone(ZelvanoPrint: object | undefined) {
  const Filesystem = { writeFile: async () => ({}), getUri: async () => ({ uri: 'file:///a.pdf' }) }
  const Plugins = { ZelvanoPrint, Filesystem, Share: { share } }
  const Capacitor = { isNativePlatform: () => true, getPlatform: () => 'android', Plugins }
  vi.stubGlobal('Capacitor', Capacitor)
}

beforeEach(() => {
  vi.spyOn(console, 'warn').mockReturnValue()
})

afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
  vi.clearAllMocks()
})

test('an error page is never printed', async () => {
  await expect(printPdfBlob(new Blob(['<!DOCTYPE html>']), 'A')).rejects.toThrow(
    'not a PDF (header "<!DOC")',
  )
})

test('the phone prints by itself, or else offers the file to other apps', async () => {
  openPhone({ printPdf })
  await printPdfBlob(PDF, 'Rapport.PDF')
  expect(printPdf).toHaveBeenCalledWith({
    pdfBase64: btoa('%PDF-1.7'),
    title: 'Rapport.PDF',
    filename: 'Rapport.PDF',
  })
  expect(share).not.toHaveBeenCalled()
  openPhone(undefined)
  await printPdfBlob(PDF, 'Rapport')
  expect(share).toHaveBeenCalledWith(expect.objectContaining({ title: 'Rapport.pdf' }))
})

test('a desktop host that prints by itself gets the bytes', async () => {
  const print = vi.fn(async (_request: object) => ({ status: 200, body: { success: true } }))
  vi.stubGlobal('zelvanoHost', { printPdf: print })
  await printPdfBlob(PDF, 'A')
  expect(print).toHaveBeenCalledWith({ pdfBytes: expect.any(Uint8Array), title: 'A' })
  expect(document.querySelector('iframe')).toBeNull()
})
