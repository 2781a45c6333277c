const PREFIXES =
  'AG AI AR BE BL BS FR GE GL GR JU LU NE NW OW SG SH SO SZ TG TI UR VD VS ZG ZH FL'.split(' ')

/** ZH123456 becomes ZH 123456; plates of other countries stay as typed. */
export function formatSwissPlate(plate: string | undefined): string {
  const typed = plate?.trim() ?? ''
  const [, prefix = '', digits] = /^([a-z]{2})(\d{1,6})$/i.exec(typed) ?? []
  return PREFIXES.includes(prefix.toUpperCase()) ? `${prefix} ${digits}` : typed
}
