import { afterEach, expect, it, vi } from 'vitest'
import { renderHtmlToPdf } from './renderHtmlToPdf'

function answerWith(status: number, type?: string) {
  const headers = type ? { 'Content-Type': type } : undefined
  const web = vi.fn(async (..._request: Parameters<typeof fetch>) => {
    return new Response(new Uint8Array([37, 80]), { status, headers })
  })
  vi.stubGlobal('fetch', web)
  return web
}

afterEach(() => {
  vi.unstubAllGlobals()
})

it('makes a PDF that bears the name of its page', async () => {
  const web = answerWith(200, 'Application/PDF')
  const file = await renderHtmlToPdf('<p>1</p>', 'Offerte.HTML')
  expect([file.name, file.type, file.size]).toEqual(['Offerte.pdf', 'application/pdf', 2])
  expect(web.mock.calls[0]?.[1]?.body).toBe('{"html":"<p>1</p>","filename":"Offerte.pdf"}')
})

it.each([
  [500, 'application/pdf', 'API 500'],
  [200, 'text/html', 'API returned text/html, expected application/pdf'],
  [200, undefined, 'API returned no content-type, expected application/pdf'],
])('refuses an answer %s of type %s', async (status, type, message) => {
  answerWith(status, type)
  await expect(renderHtmlToPdf('', 'x.pdf')).rejects.toThrow(message)
})
