/*
 * Turns a plain mail text into a small HTML page: blank lines split it into paragraphs, each is
 * escaped and styled inline, and a logo follows when a source is given.
 */
import { escapeHtml } from '../../engine/format'

const PARAGRAPH = 'margin: 0 0 12px 0; line-height: 1.5'
const BODY =
  'font-family: Arial, Helvetica, sans-serif; font-size: 14px; color: #333333; margin: 0; padding: 16px'
const LOGO = 'max-height: 50px; margin-bottom: 8px; display: block'

/**
 * Escaping has to come before the line breaks are replaced, or the inserted br tags would be
 * escaped too and show as text.
 */
const paragraph = (text: string) =>
  `<p style="${PARAGRAPH}">${escapeHtml(text).replaceAll('\n', '<br>')}</p>`

const logoBelow = (source: string, company: string | undefined) =>
  `<div style="margin-top: 8px"><img src="${escapeHtml(source)}" alt="${escapeHtml(company)}" height="50" style="${LOGO}"></div>`

/** The same text for mail programs that show a page, with the logo below it. */
export const buildEmailHtmlBody = (
  body: string,
  { logoSource, company }: { logoSource?: string | undefined; company?: string | undefined } = {},
) =>
  [
    '<!DOCTYPE html>',
    '<html><head><meta charset="utf-8"></head>',
    `<body style="${BODY}">`,
    ...body.split(/\n{2,}/).map(paragraph),
    logoSource ? logoBelow(logoSource, company) : '',
    '</body></html>',
  ].join('\n')
