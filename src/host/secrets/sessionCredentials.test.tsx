import { expect, test } from 'vitest'
import {
  clearStoredCredentials,
  getSmtpPassword,
  setImapPassword,
  setSmtpPassword,
} from './credentials'

test('a browser keeps the secrets for its session, and only those it has', async () => {
  sessionStorage.setItem('other', 'stays')
  void setSmtpPassword('a')
  void setImapPassword('b')
  expect(getSmtpPassword()).toBe('a')
  expect(sessionStorage.getItem('xqb_smtp_pass')).toBe('a')
  void setSmtpPassword('')
  expect(sessionStorage.getItem('xqb_smtp_pass')).toBeNull()
  expect(await clearStoredCredentials()).toBe(true)
  expect(Object.keys(sessionStorage)).toEqual(['other'])
})
