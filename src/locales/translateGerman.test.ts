import { expect, test } from 'vitest'
import { explainMailConnectionError } from '../host/mail/explainMailConnectionError'
import { fillPlaceholders } from '../utils/fillPlaceholders'
import { auditLog } from './de/auditLog'
import { history } from './de/history'
import { host } from './de/host'
import { translateGerman } from './translateGerman'
import type { TextKey } from './types'
import { UI_TEXTS } from './uiTexts'

const VALUES = { address: 'smtp.web.de:587', kind: 'SMTP', name: 'a b.jpg', provider: 'WEB.DE' }

test.each(Object.entries({ ...host, ...history, ...auditLog }))(
  '"%s" is told in any language',
  (key, german) => {
    const told = translateGerman(fillPlaceholders(german, VALUES), UI_TEXTS.fr)
    expect(told).toBe(fillPlaceholders(UI_TEXTS.fr[key as TextKey], VALUES))
  },
)

test('a refused login is explained with the advice for its provider', () => {
  const context = { kind: 'smtp', host: 'smtp.gmail.com', port: 465 } as const
  const german = explainMailConnectionError({ code: 'EAUTH', message: '' }, context)
  expect(translateGerman(german, UI_TEXTS.en)).toBe(
    'SMTP login failed. Wrong user name or password.\n\nNote (Gmail): Gmail needs an app password — to be made under Google account → Security → App passwords.',
  )
  expect(translateGerman(german, UI_TEXTS.de)).toBe(german)
  expect(translateGerman('550 mailbox full', UI_TEXTS.en)).toBe('550 mailbox full')
})

test('the file of a partner keeps nobody waiting', () => {
  const places = auditLog.logContactsImported.split(/\{\w+\}/).slice(1, -1)
  const text = `Kontakt-Import (${places.map((words) => `x${words}`.repeat(160 / words.length)).join('')}x`
  for (let event = 0; event < 500; event++) {
    expect(translateGerman(text, UI_TEXTS.en)).toBe(text)
  }
})
