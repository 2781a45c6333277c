/*
 * Tests the photo part of a report at both ends: how photos are shrunk to fit beforehand, and how
 * many the pages then take. Photos are made up by size alone and the image compressor is mocked,
 * so each test decides the sizes and failures itself.
 */
import { renderToStaticMarkup } from 'react-dom/server'
import { expect, test, vi } from 'vitest'
import { compressImage } from '../../host/photos/imageTools'
import type { PhotoRecord } from '../../records/types/photo'
import { fitPhotosToEmbedBudget } from './fitPhotos'
import { PhotoPages } from './PhotoPages'

vi.mock('../../host/photos/imageTools', () => ({ compressImage: vi.fn() }))

/**
 * Four base64 characters hold three bytes, and repeat drops a fraction: 500,000 gives 166,666
 * groups, or 499,998 bytes.
 */
const photo = (id: string, bytes: number): PhotoRecord => ({
  id,
  compressedDataUrl: `data:image/jpeg;base64,${'AAAA'.repeat(bytes / 3)}`,
})
const photos = (count: number, bytes: number) =>
  Array.from({ length: count }, (_, index) => photo(`${bytes}-${index}`, bytes))

function pagesOf(list: PhotoRecord[]) {
  const holder = document.createElement('div')
  holder.innerHTML = renderToStaticMarkup(<PhotoPages photos={list} title="Fotos" company="A" />)
  return holder
}

// The 20 photos of 300,000 bytes and four of the larger ones come to just under 8 million. Three
// photos need a second page, and a photo without image data yields no page.
test('two photos to a page, as many as the document takes', () => {
  const many = pagesOf([...photos(20, 300_000), ...photos(10, 500_000)])
  expect(many.querySelectorAll('img')).toHaveLength(24)
  expect(many.querySelectorAll('section')).toHaveLength(12)
  expect(pagesOf(photos(3, 99)).querySelectorAll('section')).toHaveLength(2)
  expect(pagesOf([{ id: 'lost' }]).innerHTML).toBe('')
})

// The photo whose compression throws stays as it was. Photo 600000-1 still has about 500,000 bytes
// at 'small' and goes on to 'preview', while 600000-2 can stop at 'small'.
test('photos that are too large together are shrunk to their share, each as far as it needs', async () => {
  const list = [photo('small', 99), ...photos(19, 600_000)]
  vi.mocked(compressImage).mockImplementation(async ({ name }, preset) => {
    if (name === '600000-0.jpg') throw new Error('broken')
    const isStubborn = name === '600000-1.jpg' && preset === 'small'
    const { compressedDataUrl: dataUrl = '' } = photo('', isStubborn ? 500_000 : 200_000)
    return { dataUrl, contentHash: `${preset}`, bytes: new Uint8Array(), sizeBytes: 0 }
  })
  const fitted = await fitPhotosToEmbedBudget(list)
  expect(fitted.map(({ id }) => id)).toEqual(list.map(({ id }) => id))
  expect(fitted.slice(0, 2)).toEqual(list.slice(0, 2))
  expect(fitted.slice(2, 4).map(({ contentHash }) => contentHash)).toEqual(['preview', 'small'])
})

// toBe demands the same array back, not an equal copy.
test('photos within the budget are left alone', async () => {
  const list = photos(20, 400_000)
  expect(await fitPhotosToEmbedBudget(list)).toBe(list)
  expect(await fitPhotosToEmbedBudget(undefined)).toEqual([])
})
