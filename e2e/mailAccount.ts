import type { AppSettings } from '../src/records/types/settings'

/** Of the server for mails that a test has started; the password is "geheim", wherever it is kept. */
export const mailAccount = (port: number): AppSettings => ({
  smtpEnabled: true,
  smtpHost: '127.0.0.1',
  smtpPort: String(port),
  smtpUser: 'ich@example.com',
  smtpSecure: false,
  smtpTlsRejectUnauthorized: false,
})
