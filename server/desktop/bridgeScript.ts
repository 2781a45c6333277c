import type { HostEvent } from './hostEvents'

export interface BridgeSetup {
  origin: string
  secret: string
  appVersion: string
  /** Empty for the first business, which nobody has named here. */
  companyName: string
  /** Names of the operations of each part; those of `host` lie directly on the bridge object. */
  operations: { [part: string]: string[] }
  /** Names of the listener registrations of each part. */
  events: { [part: string]: string[] }
}

/**
 * Puts the bridge object into the page before any of its code runs. The function is sent to the
 * page as text: it may use nothing from outside itself. Only the window itself gets the bridge,
 * not a document that it shows in a frame.
 */
export function installBridge(setup: BridgeSetup) {
  const { origin, secret, appVersion, companyName, operations, events } = setup
  if (window !== window.top || location.href.startsWith('blob:') || location.origin !== origin) {
    return
  }
  type Listener = (payload: object) => void
  const request = window.fetch.bind(window)
  const headers = { Authorization: `Bearer ${secret}`, 'Content-Type': 'application/json' }
  const listeners = new Map<string, Set<Listener>>()
  let isHeard = false
  let newest: Promise<unknown> = Promise.resolve()

  async function send(path: string, args: unknown[]) {
    const body = JSON.stringify(args)
    const response = await request(`/host/${path}`, { method: 'POST', headers, body })
    if (!response.ok) throw new Error(`The host answered ${response.status}`)
    return response
  }

  async function call(path: string, args: unknown[]) {
    const response = await send(path, args)
    const frame = response.headers.get('X-Reply')
    if (!frame) return response.json()
    return { ...JSON.parse(frame), body: new Uint8Array(await response.arrayBuffer()) }
  }

  /** None overtakes another because its bytes come sooner. */
  async function deliver({ kind, payload, bytesId }: HostEvent, before: Promise<unknown>) {
    const file = bytesId && { bytes: (await call('page/takeBytes', [bytesId])).body }
    await before
    for (const listener of listeners.get(kind) ?? []) {
      try {
        listener({ ...payload, ...file })
      } catch (error) {
        console.error(error)
      }
    }
  }

  function askForAllKinds() {
    isHeard = true
    for (const kind of listeners.keys()) void call('page/wantEvents', [kind])
  }

  async function readEvents() {
    const response = await send('page/openEvents', [])
    const reader = response.body?.pipeThrough(new TextDecoderStream()).getReader()
    let text = ''
    for (;;) {
      const { done, value } = (await reader?.read()) ?? { done: true }
      if (done) return
      if (!isHeard) askForAllKinds()
      const lines = (text + value).split('\n')
      text = lines.pop() ?? ''
      for (const line of lines) {
        if (line)
          newest = deliver(
            JSON.parse(line),
            newest.catch(() => {}),
          )
      }
    }
  }

  async function keepListening() {
    for (;;) {
      await readEvents().catch(() => {})
      isHeard = false
      await new Promise((resolve) => setTimeout(resolve, 1000))
    }
  }

  const subscribe = (kind: string) => (listener: Listener) => {
    const isFirst = listeners.size === 0
    const known = listeners.get(kind)
    listeners.set(kind, (known ?? new Set()).add(listener))
    if (isFirst) void keepListening()
    else if (!known && isHeard) void call('page/wantEvents', [kind])
    return () => {
      listeners.get(kind)?.delete(listener)
    }
  }

  /** The page reads the passwords while it loads, so they must be there at once, and fresh. */
  function readCredentials() {
    const question = new XMLHttpRequest()
    question.open('POST', '/host/page/readCredentials', false)
    for (const [name, value] of Object.entries(headers)) question.setRequestHeader(name, value)
    question.send('[]')
    const { status, body } = JSON.parse(question.responseText)
    return status === 200 ? body : {}
  }

  const initialCredentials = readCredentials()
  const bridge: Record<string, unknown> = { appVersion, companyName, initialCredentials }
  const partOf = (name: string) => {
    if (name === 'host') return bridge
    bridge[name] ??= {}
    return bridge[name] as Record<string, unknown>
  }
  for (const [part, names] of Object.entries(operations)) {
    for (const name of names) {
      partOf(part)[name] = (...args: unknown[]) => call(`${part}/${name}`, args)
    }
  }
  for (const [part, names] of Object.entries(events)) {
    for (const name of names) partOf(part)[name] = subscribe(`${part}.${name}`)
  }
  Object.defineProperty(window, 'zelvanoHost', { value: bridge })
}
