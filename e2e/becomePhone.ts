import type { Page } from '@playwright/test'
import { createPhoneStandIn } from '../src/host/testing/phoneStandIn'
import { createPhoneServices } from './phoneServices'

type Call = { plugin: string; operation: string; request?: unknown }

/** Lets the page run as on an Android phone, whose files lie in a folder of this machine. */
export async function becomePhone(page: Page, folder: string) {
  const phone = createPhoneStandIn(folder)
  const plugins: { [name: string]: { [operation: string]: unknown } | undefined } = {
    ...phone.Plugins,
    ...createPhoneServices(folder),
  }
  await page.exposeFunction('callPhone', ({ plugin, operation, request }: Call) => {
    const perform = plugins[plugin]?.[operation]
    if (typeof perform !== 'function') throw new Error(`${plugin}.${operation} is not implemented`)
    return perform(request)
  })
  await page.addInitScript(() => {
    const { callPhone } = window as unknown as { callPhone: (call: Call) => Promise<unknown> }
    const createPlugin = (plugin: string) =>
      new Proxy(
        {},
        {
          get: (_, operation: string) => (request: unknown) =>
            callPhone({ plugin, operation, request }),
        },
      )
    const Plugins = new Proxy({}, { get: (_, plugin: string) => createPlugin(plugin) })
    const bridge = {
      isNativePlatform: () => true,
      getPlatform: () => 'android',
      convertFileSrc: (uri: string) => uri.replace('file://', 'https://phone.test'),
      Plugins,
    }
    Object.assign(window, { Capacitor: bridge })
  })
  await page.route('https://phone.test/**', (route) =>
    route.fulfill({ path: decodeURIComponent(new URL(route.request().url()).pathname) }),
  )
  return phone.Plugins
}
