import { fileURLToPath } from 'node:url'
import { build } from 'vite'

const scripts = new Map<string, Promise<string>>()

/** One script of a module beside this one, for `page.evaluate`; the built page does not hold it. */
export function buildPageScript(module: string) {
  const script = scripts.get(module) ?? bundle(module)
  scripts.set(module, script)
  // The next test may have more luck.
  script.catch(() => scripts.delete(module))
  return script
}

async function bundle(module: string) {
  const entry = fileURLToPath(new URL(module, import.meta.url))
  const lib = { entry, name: 'page', formats: ['iife' as const] }
  const built = await build({
    configFile: false,
    logLevel: 'error',
    define: { 'process.env.NODE_ENV': '"production"' },
    build: { write: false, lib },
  })
  const [result] = Array.isArray(built) ? built : []
  return result?.output[0].code ?? ''
}
