import { readdirSync, readFileSync } from 'node:fs'
import { defineConfig } from 'vitest/config'

/** A busy machine takes long; what hangs still ends. */
const testTimeout = 30_000

/** A real fault fails twice. */
const retry = 1

/** A process for each file would cost most of the time. */
const shared = {
  testTimeout,
  retry,
  isolate: false,
  setupFiles: ['vitest.setup.ts'],
  // What is logged while a worker ends would count as a fault.
  disableConsoleIntercept: true,
}

const pageTests = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.test.tsx'))
  .map((file) => `src/${file.replaceAll('\\', '/')}`)

const hasMocks = (file: string) => readFileSync(file, 'utf8').includes('vi.mock(')

export default defineConfig({
  test: {
    // Database tests need Node's own structured clone and blobs; only component tests get a page.
    projects: [
      {
        test: {
          name: 'node',
          ...shared,
          environment: 'node',
          include: ['src/**/*.test.ts', 'server/**/*.test.ts', 'scripts/**/*.test.ts'],
        },
      },
      {
        test: {
          name: 'page',
          ...shared,
          environment: 'happy-dom',
          include: pageTests.filter((file) => !hasMocks(file)),
        },
      },
      {
        test: {
          name: 'page with mocks',
          ...shared,
          // What a screen still loads when its test ends would get past the mocks of the next file.
          isolate: true,
          environment: 'happy-dom',
          include: pageTests.filter(hasMocks),
        },
      },
    ],
  },
})
