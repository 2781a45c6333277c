const IGNORED = /[\s'’]/g
const MINUS = /^[-−–]/
/** "200.-" are two hundred without any cents. */
const NO_CENTS = /(?<=\d)[.,][-−–—]{1,2}$/

/**
 * Reads a number the way people of all regions write it; `undefined` when the text is none.
 * A dot or comma that stands alone is the decimal sign, but in Australia a comma only groups.
 */
export function parseDecimal(text: string, region?: string): number | undefined {
  const digits = toPlainDecimal(text, region)
  return digits === undefined ? undefined : Number(digits)
}

/** The same number as text with a dot and without groups, which keeps the decimals as written. */
export function toPlainDecimal(text: string, region?: string): string | undefined {
  const written = text.replace(IGNORED, '').replace(MINUS, '-').replace(NO_CENTS, '')
  const unsigned = written.replace(/^-/, '')
  const decimalSign = findDecimalSign(unsigned, region)
  const [whole = '', fraction = '', ...rest] = decimalSign
    ? unsigned.split(decimalSign)
    : [unsigned]
  const digits = withoutGroups(whole)
  if (rest.length > 0 || digits === undefined || !/^\d*$/.test(fraction)) return undefined
  if (digits + fraction === '' || digits.length > 15) return undefined
  const isNegative = written.startsWith('-') && /[1-9]/.test(digits + fraction)
  return `${isNegative ? '-' : ''}${digits || '0'}${fraction && `.${fraction}`}`
}

function findDecimalSign(text: string, region?: string): '.' | ',' | undefined {
  const dot = text.lastIndexOf('.')
  const comma = text.lastIndexOf(',')
  if (dot >= 0 && comma >= 0) return dot > comma ? '.' : ','
  const sign = dot >= 0 ? '.' : comma >= 0 ? ',' : undefined
  const groupsOnly = sign === ',' && region === 'AU'
  return sign && !groupsOnly && text.indexOf(sign) === text.lastIndexOf(sign) ? sign : undefined
}

/** Groups have three digits: a date or a slip of the finger must not become an amount. */
function withoutGroups(whole: string): string | undefined {
  if (/^\d*$/.test(whole)) return whole
  return /^\d{1,3}([.,])\d{3}(\1\d{3})*$/.test(whole) ? whole.replace(/[.,]/g, '') : undefined
}
