/*
 * Builds, as strings, the two pages that a phone is shown: one that takes photos and one that
 * confirms the connection. Both share a head and the words of one language. Words in the markup
 * pass through escapeHtml, those for the script through writeScriptValue, because the two places
 * need different escapes. The script is the source text of runCapturePage, called with the session
 * values, the words and a table from each German answer of the server to its translation.
 */
import { escapeHtml } from '../../engine/format'
import { phone as german } from '../../locales/de/phone'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { runCapturePage } from './runCapturePage'

/** What the pages say; the application sends them in its own language. */
export type PhoneWords = { readonly [Key in keyof typeof german]: string }

/**
 * Completes the keys of the words: "Tablet" leads to phoneAtTablet and phoneTheTablet, so another
 * device needs both texts.
 */
type Device = 'Computer' | 'Tablet'

/**
 * The styles stand in the page, so it needs no second request. The file inputs are transparent and
 * tiny, not hidden, so they can still take the focus; the outline is drawn on the label, which
 * must therefore directly follow its input. The classes ok and error are those that runCapturePage
 * sets on its rows.
 */
const HEAD = `<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<style>
  * { box-sizing: border-box; }
  body { margin: 0 auto; max-width: 34rem; padding: 1.25rem 1rem calc(1.25rem + env(safe-area-inset-bottom));
    background: #eef1f4; color: #1e2a38; font: 1.0625rem/1.45 system-ui, sans-serif; }
  h1 { margin: 0 0 .25rem; font-size: 1.375rem; }
  p { margin: 0 0 1rem; }
  [hidden] { display: none !important; }
  .count { padding: .75rem 1rem; border-radius: .75rem; background: #fff; color: #56616e; }
  .count b { margin-right: .25rem; color: #1e2a38; font-size: 2.5rem; line-height: 1.1; font-variant-numeric: tabular-nums; }
  .banner { padding: 1rem; border-radius: .75rem; background: #d9f2e3; color: #0f5132; font-weight: 600; }
  label { display: block; text-align: center; cursor: pointer; }
  input { position: absolute; opacity: 0; width: 1px; height: 1px; }
  .main { padding: 2rem 1rem; border-radius: 1rem; background: #175a8c; color: #fff; font-size: 1.5rem; font-weight: 600; }
  .main:active { background: #10466e; }
  .link { margin: .25rem 0 1rem; padding: 1rem; color: #175a8c; text-decoration: underline; }
  :focus-visible + label { outline: 3px solid #f0a020; outline-offset: 2px; }
  ul { margin: 0; padding: 0; list-style: none; }
  li { display: flex; flex-wrap: wrap; align-items: center; gap: .25rem .75rem; margin-top: .5rem; padding: .75rem 1rem; border-radius: .75rem; background: #fff; }
  li span { flex: 1; min-width: 6rem; overflow: hidden; text-overflow: ellipsis; white-space: nowrap; }
  li em { font-style: normal; color: #56616e; }
  li.ok em { color: #0f6b3c; font-weight: 600; }
  li.error em { flex-basis: 100%; color: #b3261e; }
  li a { width: 100%; padding: .625rem; color: #175a8c; text-align: center; }
  li button { width: 100%; min-height: 3.25rem; border: 0; border-radius: .75rem; background: #b3261e; color: #fff; font: inherit; font-weight: 600; }
</style>`

/** What the phone shows. The server fills in the values of the session. */
const writeCapturePage = (words: PhoneWords, place: string) => `<!doctype html>
<html lang="${escapeHtml(words.phoneLanguage)}">
<head>
${HEAD}
<title>${escapeHtml(words.phoneTitle)}</title>
</head>
<body>
<main>
<h1>${escapeHtml(words.phoneTitle)}</h1>
<p>${escapeHtml(fillPlaceholders(words.phoneIntro, { place }))}</p>
<p class="count"><b id="count">{{COUNT}}</b> ${escapeHtml(fillPlaceholders(words.phoneSentOf, { max: '{{MAX}}' }))} <span id="served">(${escapeHtml(words.phoneNow)} {{COUNT}}/{{MAX}})</span></p>
<p class="banner" id="banner" role="status" hidden>${escapeHtml(words.phoneAllSent)}</p>
<div id="capture">
<input id="camera" type="file" accept="image/*" capture="environment"><label class="main" for="camera">${escapeHtml(words.phoneTake)}</label>
<input id="gallery" type="file" accept="image/*" multiple><label class="link" for="gallery">${escapeHtml(words.phoneGallery)}</label>
</div>
<noscript><p>${escapeHtml(words.phoneNoScript)}</p></noscript>
<ul id="log" aria-live="polite"></ul>
<script>(${runCapturePage})('{{TOKEN}}', {{MAX}}, {{COUNT}}, ${writeScriptValue(words)}, ${writeScriptValue(listAnswers(words))})</script>
</main>
</body>
</html>`

/** No text ends the script that it stands in. */
const writeScriptValue = (value: object) => JSON.stringify(value).replaceAll('<', '\\u003c')

/** The server answers in German, also that of the tablet. */
const listAnswers = (words: PhoneWords) =>
  Object.fromEntries(
    Object.entries(german).map(([key, answer]) => [answer, words[key as keyof PhoneWords]]),
  )

/** Tells a phone that was sent to the bare address that the way is free. */
const writePingPage = (words: PhoneWords, place: string, device: string) => `<!doctype html>
<html lang="${escapeHtml(words.phoneLanguage)}">
<head>
${HEAD}
<title>Zelvano</title>
</head>
<body>
<main>
<h1>${escapeHtml(words.phoneReached)}</h1>
<p>${escapeHtml(fillPlaceholders(words.phoneScanNow, { device, place }))}</p>
</main>
</body>
</html>`

/**
 * The ping page is finished, but the capture page still holds {{TOKEN}}, {{MAX}} and {{COUNT}},
 * some in several places, so each occurrence must be replaced. In the script the two numbers stand
 * without quotes: left unfilled, they are a syntax error and no part of the script runs. The token
 * stands in single quotes and must contain neither a quote nor a backslash.
 */
export function companionPagesFor(device: Device, words: PhoneWords = german) {
  // Both pages say where to look, so this is read once; only the ping page also names the device
  // itself.
  const place = words[`phoneAt${device}`]
  return {
    capture: writeCapturePage(words, place),
    ping: writePingPage(words, place, words[`phoneThe${device}`]),
  }
}
