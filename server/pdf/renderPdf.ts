import { type Browser, chromium, type Page, type Route } from 'playwright-core'
import { CHROMIUM_MISSING, findChromium } from '../../scripts/chromium.mjs'
import { LEAVE_SIGNALS } from '../leaveSignals'
import { fetchImage } from '../network/fetchImage'

/** A name that exists nowhere. Plain http, because a page over https would not take an http logo. */
const PAGE = 'http://document.invalid/'

const TIME_LIMIT = 60_000

/** Scripts may run: an invoice fits its seal to the page. They reach nothing. */
const POLICY = [
  "default-src 'none'",
  'img-src data: http: https:',
  "style-src 'unsafe-inline'",
  'font-src data:',
  "script-src 'unsafe-inline'",
  "base-uri 'none'",
  "form-action 'none'",
  'sandbox allow-scripts',
].join('; ')

let running: Promise<Browser> | undefined
let nextPage: Promise<Page> | undefined

async function launch() {
  const executablePath = findChromium()
  if (!executablePath) throw new Error(CHROMIUM_MISSING)
  const browser = await chromium.launch({
    executablePath,
    chromiumSandbox: process.getuid?.() !== 0,
    // Nothing but what is handed over here exists for a document, whatever way it tries. Calls from
    // browser to browser need no name and know no policy.
    args: [
      '--host-resolver-rules=MAP * ~NOTFOUND',
      '--webrtc-ip-handling-policy=disable_non_proxied_udp',
    ],
    ...LEAVE_SIGNALS,
  })
  browser.on('disconnected', () => {
    running = undefined
    nextPage = undefined
  })
  return browser
}

/** One browser for all documents, started by the first and again after a crash. */
async function openBrowser() {
  running ??= launch()
  try {
    return await running
  } catch (error) {
    running = undefined
    throw error
  }
}

export async function closePdfBrowser() {
  const browser = await running?.catch(() => undefined)
  await browser?.close()
}

async function openPage() {
  const browser = await openBrowser()
  // Documents share nothing with one another.
  const context = await browser.newContext({ serviceWorkers: 'block', acceptDownloads: false })
  return context.newPage()
}

/** Opening a page takes longer than printing it: the next one is opened ahead. */
function preparePage() {
  nextPage ??= openPage()
  nextPage.catch(() => {
    nextPage = undefined
  })
}

function takePage() {
  const page = nextPage ?? openPage()
  nextPage = undefined
  return page
}

async function answerImage(route: Route) {
  try {
    const { type, bytes } = await fetchImage(route.request().url())
    await route.fulfill({ contentType: type, body: bytes })
  } catch {
    await route.abort()
  }
}

const answerWith = (html: string) => (route: Route) => {
  const request = route.request()
  if (request.url() === PAGE && request.isNavigationRequest()) {
    const headers = { 'Content-Security-Policy': POLICY }
    return route.fulfill({ contentType: 'text/html; charset=utf-8', headers, body: html })
  }
  return request.resourceType() === 'image' ? answerImage(route) : route.abort()
}

/** Without it a document that leaves its page, or never comes to rest, would never be answered. */
const trouble = (page: Page) =>
  new Promise<never>((_, reject) => {
    const timer = setTimeout(reject, TIME_LIMIT, new Error('The document took too long'))
    page.on('close', () => clearTimeout(timer))
    page.on('crash', () => reject(new Error('The document crashed the browser')))
    page.on('request', (request) => {
      const isLeaving = request.isNavigationRequest() && request.url() !== PAGE
      if (isLeaving) reject(new Error('The document tried to leave its page'))
    })
  })

async function print(page: Page) {
  await page.goto(PAGE, { waitUntil: 'load', timeout: TIME_LIMIT })
  await page.evaluate(() => document.fonts.ready.then(() => undefined))
  return page.pdf({ format: 'A4', preferCSSPageSize: true, printBackground: true, tagged: true })
}

const MOST_AT_ONCE = 3
let underWay = 0
const waiting: (() => void)[] = []

/** Documents that wait must not use up their time, nor take it from one another. */
async function inTurn<Result>(work: () => Promise<Result>) {
  if (underWay < MOST_AT_ONCE) underWay++
  else await new Promise<void>((resolve) => waiting.push(resolve))
  try {
    return await work()
  } finally {
    const next = waiting.shift()
    if (next) next()
    else underWay--
  }
}

/** Turns a complete HTML page into an A4 PDF. */
export const renderPdf = (html: string) =>
  inTurn(async () => {
    const page = await takePage()
    try {
      await page.context().route('**/*', answerWith(html))
      return await Promise.race([print(page), trouble(page)])
    } finally {
      // A document that keeps its page busy must not keep its caller waiting as well.
      void page
        .context()
        .close()
        .catch(() => {})
      preparePage()
    }
  })
