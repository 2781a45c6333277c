import { expect, test } from 'vitest'
import { createMemoryVaultFs } from '../testing/memoryVaultFs'

test('a cleaned folder holds what is kept, however much there was', async () => {
  const fs = createMemoryVaultFs()
  const folderPath = { year: '2025', firma: 'Garage' }
  const files = Array.from({ length: 1100 }, (_, index) => ({
    filename: `${index}.jpg`,
    subfolder: 'Fotos',
    content: '',
    encoding: 'text' as const,
  }))
  await fs.saveFiles({ folderPath, files })
  await fs.cleanupSubfolder({ folderPath, subfolder: 'Fotos', keepFilenames: ['7.jpg'] })
  const { entries } = (await fs.listVaultDir({ relativePath: '2025/Garage/Fotos' })).body
  expect(entries?.map((entry) => entry.relativePath)).toEqual(['2025/Garage/Fotos/7.jpg'])
})
