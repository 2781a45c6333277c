/** The signs that banks take: Latin with its accents, and a few more. */
const ALLOWED = /[ -~\u00A0-\u017FȘșȚț€]/

const REPLACEMENTS: { readonly [sign: string]: string } = {
  '–': '-',
  '—': '-',
  '’': "'",
  '‘': "'",
  '„': '"',
  '“': '"',
  '”': '"',
  '…': '...',
}

function toAllowed(sign: string) {
  if (ALLOWED.test(sign)) return sign
  const base = sign.normalize('NFD').charAt(0)
  return REPLACEMENTS[sign] ?? (ALLOWED.test(base) ? base : '?')
}

/** One field of the code. A line break inside would shift all the lines that follow. */
export const cleanQrField = (text: string | undefined, maximum: number) =>
  [...(text ?? '').normalize().replace(/\s+/g, ' ').trim()]
    .map(toAllowed)
    .join('')
    .slice(0, maximum)
    .trim()
