/** In the groups in which people read them aloud; what has other digits stays as typed. */
const inGroups = (form: RegExp, groups: string) => (typed: string | undefined) => {
  const digits = typed?.replace(/\D/g, '') ?? ''
  return form.test(digits) ? digits.replace(form, groups) : typed
}

/** 51 824 753 556 */
export const formatAbn = inGroups(/^(\d{2})(\d{3})(\d{3})(\d{3})$/, '$1 $2 $3 $4')

/** 064-123 */
export const formatBsb = inGroups(/^(\d{3})(\d{3})$/, '$1-$2')
