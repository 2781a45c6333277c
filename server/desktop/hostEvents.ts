export interface HostEvent {
  /** Part and member with which the page listens, as in `file.onSubJobOpen`. */
  kind: string
  payload: Record<string, unknown>
  /** Too large for a line: the page fetches them by this number. */
  bytesId?: number
}

const encoder = new TextEncoder()

/** What happens on the machine, kept until the page asks for that kind. */
export function createHostEvents() {
  let waiting: HostEvent[] = []
  let wanted = new Set<string>()
  let page: ReadableStreamDefaultController<Uint8Array> | undefined
  let lastId = 0
  const files = new Map<number, Uint8Array>()

  function flush() {
    if (!page) return
    for (const event of waiting.filter(({ kind }) => wanted.has(kind))) {
      page.enqueue(encoder.encode(`${JSON.stringify(event)}\n`))
    }
    waiting = waiting.filter(({ kind }) => !wanted.has(kind))
  }

  return {
    /** Whether a page would get it now. */
    isHeard: (kind: string) => page !== undefined && wanted.has(kind),
    /** Answers the number of its bytes. */
    emit(kind: string, payload: HostEvent['payload'], bytes?: Uint8Array) {
      const event: HostEvent = { kind, payload }
      if (bytes) {
        event.bytesId = ++lastId
        files.set(lastId, bytes)
      }
      waiting.push(event)
      flush()
      return event.bytesId
    },
    /** One long answer for the life of a page; a reloaded page asks anew. */
    open() {
      let own: typeof page
      return new ReadableStream<Uint8Array>({
        start(controller) {
          own = page = controller
          wanted = new Set()
          // The first line tells the page that it is heard.
          controller.enqueue(encoder.encode('\n'))
        },
        cancel() {
          if (page === own) page = undefined
        },
      })
    },
    want(kind: string) {
      wanted.add(kind)
      flush()
      return { success: true }
    },
    takeBytes(id: number) {
      const bytes = files.get(id)
      files.delete(id)
      return bytes
    },
  }
}

export type HostEvents = ReturnType<typeof createHostEvents>
