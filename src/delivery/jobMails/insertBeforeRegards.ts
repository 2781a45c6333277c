import type { TextTable } from '../../locales/types'

/** What has to be read before the mail says goodbye. */
export function insertBeforeRegards(body: string, notice: string, t: TextTable) {
  const end = body.lastIndexOf(t.subEmailRegards)
  const parts =
    end > 0 ? [body.slice(0, end).trimEnd(), notice, body.slice(end)] : [body.trimEnd(), notice]
  return parts.join('\n\n')
}
