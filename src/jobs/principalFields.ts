type Person = {
  firstName?: string | undefined
  lastName?: string | undefined
  contactPerson?: string | undefined
}

/** Older principals carry one contact text in place of first and last name. */
export function splitPersonName({ firstName, lastName, contactPerson }: Person) {
  const first = firstName?.trim() ?? ''
  const last = lastName?.trim() ?? ''
  if (first || last) return { first, last }
  const [given = '', ...family] = (contactPerson ?? '').trim().split(/\s+/)
  return { first: given, last: family.join(' ') }
}

/** For jobs whose file says nothing about its sender's taxes. */
export function regionForCurrency(currency: string | undefined) {
  if (currency === 'EUR') return 'DE'
  return currency === 'AUD' ? 'AU' : 'CH'
}
