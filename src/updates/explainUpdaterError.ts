/*
 * Translates a raw updater message into a title and a hint for the user. The message is tried
 * against the updater's own refusal codes first, then the network state is asked, and last come
 * the signs found in known error texts. What matches nothing gets a general title with the message
 * itself below.
 */
import type { UpdateRefusal } from '../host/updaterStatus'
import type { TextKey, TextTable } from '../locales/types'

/**
 * Signs must be in lower case, because they are searched in a lowered message. Without a hint the
 * subtitle stays empty.
 */
type Row = { signs: readonly string[]; title: TextKey; hint?: TextKey }

/**
 * These codes are matched in their exact case and at the start of the message. The Record type
 * demands a row for each refusal code.
 */
const REFUSALS: Record<UpdateRefusal, Omit<Row, 'signs'>> = {
  UPDATE_FEED_UNREADABLE: { title: 'updaterErrorServer', hint: 'updaterErrorGenericHint' },
  UPDATE_REJECTED: { title: 'updaterErrorRejected', hint: 'updaterErrorRejectedHint' },
  UPDATE_NOT_STARTED: { title: 'updaterErrorNotStarted', hint: 'updaterErrorNotStartedHint' },
}

/**
 * Serves twice: for messages with these signs, and for other messages while the browser reports no
 * network.
 */
const OFFLINE: Row = {
  signs: [
    'err_internet_disconnected',
    'err_name_not_resolved',
    'err_address_unreachable',
    'err_network_changed',
    'enotfound',
    'eai_again',
  ],
  title: 'updaterErrorOffline',
  hint: 'updaterErrorOfflineHint',
}

/** In their order: a text can hold the signs of several reasons. */
const ROWS: readonly Row[] = [
  OFFLINE,
  {
    signs: ['err_connection_timed_out', 'etimedout'],
    title: 'updaterErrorTimeout',
    hint: 'updaterErrorTimeoutHint',
  },
  {
    signs: ['err_connection_refused', 'econnrefused'],
    title: 'updaterErrorConnectionRefused',
    hint: 'updaterErrorGenericHint',
  },
  {
    signs: ['err_cert', 'certificate'],
    title: 'updaterErrorCertificate',
    hint: 'updaterErrorGenericHint',
  },
  {
    signs: ['404', 'http_response_code_failure'],
    title: 'updaterErrorServer',
    hint: 'updaterErrorGenericHint',
  },
  {
    signs: ['502', '503', '504', '500'],
    title: 'updaterErrorUpstream',
    hint: 'updaterErrorUpstreamHint',
  },
  {
    signs: ['<!doctype', '<html', '</html>'],
    title: 'updaterError',
    hint: 'updaterErrorGenericHint',
  },
  { signs: ['enospc'], title: 'updaterErrorDiskFull' },
  { signs: ['eacces', 'eperm', 'erofs'], title: 'updaterError', hint: 'backupErrorPermission' },
  {
    signs: ['econnreset', 'und_err_socket', 'terminated'],
    title: 'updaterErrorInterrupted',
    hint: 'updaterErrorGenericHint',
  },
]

function findRow(message: string) {
  const refusal = Object.entries(REFUSALS).find(([code]) => message.startsWith(code))
  if (refusal) return refusal[1]
  // Stands after the refusals, so a rejected update is still called rejected when offline, and
  // before the signs, so "HTTP 404" without a network reads as offline.
  if (navigator.onLine === false) return OFFLINE
  const lowered = message.toLowerCase()
  // The first matching row wins. An empty message contains no sign and finds none.
  return ROWS.find(({ signs }) => signs.some((sign) => lowered.includes(sign)))
}

/** What a user understands of a failure, and what he can do. */
export function explainUpdaterError(message: string | undefined, t: TextTable) {
  const row = findRow(message ?? '')
  if (!row) return { title: t.updaterError, subtitle: message ?? '' }
  return { title: t[row.title], subtitle: row.hint ? t[row.hint] : '' }
}
