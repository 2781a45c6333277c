import type { Page } from '@playwright/test'
import { createPhoneStandIn } from '../src/host/testing/phoneStandIn'
import { createPhoneServices } from './phoneServices'

type Call = { plugin: string; operation: string; request?: unknown }
type PhoneWindow = {
  callPhone: (call: Call) => Promise<unknown>
  hearPhone: (kind: string, payload: object) => boolean
}

/** Lets the page run as on an Android phone, whose files lie in a folder of this machine. */
export async function becomePhone(page: Page, folder: string) {
  const phone = createPhoneStandIn(folder)
  const plugins: { [name: string]: { [operation: string]: unknown } | undefined } = {
    ...phone.Plugins,
    ...createPhoneServices(folder, (plugin, event, payload) =>
      page
        .evaluate(([kind, heard]) => (window as unknown as PhoneWindow).hearPhone(kind, heard), [
          `${plugin}.${event}`,
          payload,
        ] as const)
        // It is just being loaded.
        .catch(() => false),
    ),
  }
  await page.exposeFunction('callPhone', ({ plugin, operation, request }: Call) => {
    const perform = plugins[plugin]?.[operation]
    if (typeof perform !== 'function') throw new Error(`${plugin}.${operation} is not implemented`)
    return perform(request)
  })
  await page.addInitScript(() => {
    const { callPhone } = window as unknown as PhoneWindow
    type Listener = (payload: object) => void
    const listeners = new Map<string, Set<Listener>>()
    function hearPhone(kind: string, payload: object) {
      const heard = listeners.get(kind)
      for (const listener of heard ?? []) listener(payload)
      return Boolean(heard?.size)
    }
    const createPlugin = (plugin: string) => {
      async function addListener(event: string, listener: Listener) {
        const kind = `${plugin}.${event}`
        const heard = listeners.get(kind) ?? new Set()
        listeners.set(kind, heard.add(listener))
        return { remove: () => heard.delete(listener) }
      }
      const perform = (operation: string) => (request: unknown) =>
        callPhone({ plugin, operation, request })
      return new Proxy(
        {},
        {
          get: (_, name: string) => (name === 'addListener' ? addListener : perform(name)),
        },
      )
    }
    const Plugins = new Proxy({}, { get: (_, plugin: string) => createPlugin(plugin) })
    const bridge = {
      isNativePlatform: () => true,
      getPlatform: () => 'android',
      convertFileSrc: (uri: string) => uri.replace('file://', `${location.origin}/_file_`),
      Plugins,
    }
    Object.assign(window, { Capacitor: bridge, hearPhone })
  })
  await page.route('**/_file_/**', (route) => {
    const { pathname } = new URL(route.request().url())
    return route.fulfill({ path: decodeURIComponent(pathname.slice('/_file_'.length)) })
  })
  return phone.Plugins
}
