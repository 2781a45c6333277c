import { getHostBridge } from './detect'
import { isSuccess } from './hostReply'

type Level = 'INFO' | 'WARN' | 'ERROR'

const CONSOLE_METHODS = { INFO: 'log', WARN: 'warn', ERROR: 'error' } as const

function formatLogArgument(value: unknown): string {
  if (value === null || value === undefined) return ''
  if (value instanceof Error) return value.stack || `${value.name}: ${value.message}`
  if (typeof value !== 'object') return String(value)
  try {
    return JSON.stringify(value) ?? ''
  } catch {
    return String(value)
  }
}

export const formatLogMessage = (...values: unknown[]) =>
  values.map(formatLogArgument).filter(Boolean).join(' ')

const getHostLoggingBridge = () => getHostBridge()?.logging

export const isHostLoggingAvailable = () => getHostLoggingBridge() !== undefined

/** Also within the address of a server, where some name the folder after the user. */
const MAIL_ADDRESS = /[^\s@<>"'(),;:/]+(?:@|%40)[^\s@<>"'(),;:/]+\.\p{L}{2,}/gu

/** The log goes to the support, which needs to know no customer. */
export const maskAddresses = (text: string) => text.replace(MAIL_ADDRESS, '…@…')

async function appendToHostLog(level: Level, prefix: string, values: unknown[]) {
  const host = getHostLoggingBridge()
  try {
    const message = maskAddresses(formatLogMessage(...values))
    await host?.append({ level, prefix, message })
  } catch {
    // The console has the line.
  }
}

/** What is written to the console and to the host at once must not get there a second time. */
let isOwnLine = false

/** `prefix` is a tag in brackets. Passwords, keys and mail addresses never belong here. */
const hostLog =
  (level: Level) =>
  (prefix: string, ...values: unknown[]) => {
    isOwnLine = true
    console[CONSOLE_METHODS[level]](prefix, ...values)
    isOwnLine = false
    void appendToHostLog(level, prefix, values)
  }

export const logInfo = hostLog('INFO')
export const logWarn = hostLog('WARN')
export const logError = hostLog('ERROR')

/** The newest lines of the host's log for a support report; empty where there is none. */
export async function readHostLogTail() {
  try {
    const reply = await getHostLoggingBridge()?.tail()
    return (reply && isSuccess(reply) && reply.body.text) || ''
  } catch {
    return ''
  }
}

/** A work folder that is away for the night says so every few seconds, and would drive out all else. */
const SAID_AGAIN_AFTER_MS = 60 * 60 * 1000
const MOST_REMEMBERED = 500

function createNewsFilter() {
  const saidAt = new Map<string, number>()
  return (text: string) => {
    if (Date.now() - (saidAt.get(text) ?? 0) < SAID_AGAIN_AFTER_MS) return false
    if (saidAt.size >= MOST_REMEMBERED) saidAt.clear()
    saidAt.set(text, Date.now())
    return true
  }
}

const TAG = /^\[[^\]]+\]$/

/** From now on warnings and errors of the console reach the host too, also those that nobody caught. */
export function followConsole() {
  if (!isHostLoggingAvailable()) return
  const isNews = createNewsFilter()
  for (const level of ['WARN', 'ERROR'] as const) {
    const method = CONSOLE_METHODS[level]
    const write = console[method].bind(console)
    console[method] = (...values: unknown[]) => {
      write(...values)
      if (isOwnLine || !isNews(formatLogMessage(level, ...values))) return
      const [first, ...rest] = values
      const isTagged = typeof first === 'string' && TAG.test(first)
      void appendToHostLog(level, isTagged ? first : '[console]', isTagged ? rest : values)
    }
  }
  // The browser itself writes them to the console.
  const note = (failure: unknown) => void appendToHostLog('ERROR', '[uncaught]', [failure])
  addEventListener('error', ({ error, message }) => note(error ?? message))
  addEventListener('unhandledrejection', ({ reason }) => note(reason))
}
