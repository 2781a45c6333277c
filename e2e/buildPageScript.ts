import { fileURLToPath } from 'node:url'
import { build } from 'vite'

/** One script of a module beside this one, for `page.evaluate`; the built page does not hold it. */
export async function buildPageScript(module: string) {
  const entry = fileURLToPath(new URL(module, import.meta.url))
  const lib = { entry, name: 'page', formats: ['iife' as const] }
  const built = await build({
    configFile: false,
    logLevel: 'error',
    define: { 'process.env.NODE_ENV': '"production"' },
    build: { write: false, lib },
  })
  const [bundle] = Array.isArray(built) ? built : []
  return bundle?.output[0].code ?? ''
}
