/** The marker has a ring around its picture. */
type ToneColours = { marker: string; text: string }

/**
 * Class names are written out in full because Tailwind finds them by scanning the source; a name
 * put together at run time would get no CSS.
 */
const GREY = { marker: 'border-slate-400 bg-slate-50 text-slate-600', text: 'text-ink' }
const BLUE = { marker: 'border-blue-400 bg-blue-50 text-blue-700', text: 'text-blue-800' }
const INDIGO = { marker: 'border-indigo-400 bg-indigo-50 text-indigo-700', text: 'text-indigo-800' }
const AMBER = { marker: 'border-amber-400 bg-amber-50 text-amber-700', text: 'text-amber-900' }
const GREEN = {
  marker: 'border-emerald-400 bg-emerald-50 text-emerald-700',
  text: 'text-emerald-800',
}
const PURPLE = { marker: 'border-purple-400 bg-purple-50 text-purple-700', text: 'text-purple-800' }
const RED = { marker: 'border-red-400 bg-red-50 text-red-700', text: 'text-red-800' }
const ORANGE = { marker: 'border-orange-400 bg-orange-50 text-orange-700', text: 'text-orange-900' }
const TEAL = { marker: 'border-teal-400 bg-teal-50 text-teal-700', text: 'text-teal-800' }

/**
 * satisfies checks the colours of each tone and still keeps the exact tone names for TimelineTone.
 * Tones that look alike, such as send, invoice and paid, have their own keys, so one can be
 * recoloured without the others.
 */
export const TIMELINE_TONES = {
  create: GREY,
  active: BLUE,
  sign: INDIGO,
  status: AMBER,
  send: GREEN,
  invoice: GREEN,
  paid: GREEN,
  credit: PURPLE,
  cancel: RED,
  dunning: RED,
  sub: ORANGE,
  note: INDIGO,
  restore: TEAL,
  export: GREY,
  import: GREY,
} as const satisfies { [tone: string]: ToneColours }

/**
 * A tone that TIMELINE_EVENTS still uses can't be removed above without a type error there.
 */
export type TimelineTone = keyof typeof TIMELINE_TONES
