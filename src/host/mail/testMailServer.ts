import type { TextTable } from '../../locales/types'
import type { AppSettings } from '../../records/types/settings'
import { errorText } from '../../utils/errorText'
import { callMailService, type MailReply, NO_MAIL_SERVICE } from './callMailService'
import {
  describeEmailSendError,
  formatEmailErrorDetail,
  joinParagraphs,
} from './describeEmailSendError'
import { imapServerOf, smtpServerOf } from './mailAccounts'

const TESTS = {
  smtp: {
    route: '/api/test-smtp',
    failed: 'smtpTestFailed',
    request: (settings: AppSettings) => ({ smtp: smtpServerOf(settings) }),
  },
  imap: {
    route: '/api/test-imap',
    failed: 'imapTestFailed',
    request(settings: AppSettings) {
      const { user, pass } = smtpServerOf(settings)
      return { imap: { port: 993, user, pass, ...imapServerOf(settings) } }
    },
  },
} as const

/** What the server answered, or what to tell the user. */
export type MailTest =
  | { isPassed: true; reply: MailReply }
  | { isPassed: false; message: string; errorCode?: string | undefined }

/** Logs in with the settings as they are, the password included. Changes nothing. */
export async function testMailServer(
  kind: keyof typeof TESTS,
  settings: AppSettings,
  texts: TextTable,
): Promise<MailTest> {
  const { route, request, failed } = TESTS[kind]
  const title = texts[failed]
  try {
    const { isDone, reply } = await callMailService(route, request(settings))
    if (!reply) throw new Error(NO_MAIL_SERVICE)
    if (isDone) return { isPassed: true, reply }
    const reason = describeEmailSendError(reply, texts) || title
    const message = joinParagraphs(reason, formatEmailErrorDetail(reply, texts))
    return { isPassed: false, message, errorCode: reply.errorCode }
  } catch (failure) {
    return { isPassed: false, message: `${title}: ${errorText(failure) || 'Network error'}` }
  }
}
