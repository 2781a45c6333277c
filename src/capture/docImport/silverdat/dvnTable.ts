import { ownEntry } from '../../../engine/values'

/** The boot lid is one part there, and two halves in the editor. */
export const TRUNK_CHOICE = 'TRUNK_CHOICE'

type DvnEntry = {
  /** A panel of the hail editor. */
  target: string
  /** As a calculation prints it. */
  sample: string
  /** Seen in a calculation, and not only concluded from its twin on the other side. */
  attested: boolean
}

const attested = (target: string, sample: string): DvnEntry => ({ target, sample, attested: true })

/** The parts that hail damages, by their position codes. */
export const SILVERDAT_DVN_TABLE: { readonly [dvn: string]: DvnEntry } = {
  110: attested('roof', 'DACH'),
  130: attested('roofRailL', 'DACHHOLM L.A.'),
  140: attested('roofRailR', 'DACHHOLM R.A.'),
  311: attested('roofRailL', 'DACHRAHMENAUSSENTEIL L.'),
  312: attested('roofRailR', 'DACHRAHMENAUSSENTEIL R.'),
  2891: attested('quarterPanelL', 'SEITENTEIL L. KPL.'),
  2892: attested('quarterPanelR', 'SEITENTEIL R. KPL.'),
  20111: attested('doorFL', 'TUER V.L.'),
  20112: attested('doorFR', 'TUER V.R.'),
  24111: attested('doorRL', 'TUER H.L.'),
  24112: attested('doorRR', 'TUER H.R.'),
  43711: attested('fenderFL', 'KOTFLUEGEL V.L.'),
  43712: attested('fenderFR', 'KOTFLUEGEL V.R.'),
  44210: attested('hood', 'DECKEL V.'),
  53111: attested('quarterPanelL', 'SEITENTEIL H.L.'),
  53112: attested('quarterPanelR', 'SEITENTEIL H.R.'),
  54010: attested(TRUNK_CHOICE, 'RUECKWANDKLAPPE'),
}

/** "0110" and "110+" are the same code. */
export const normalizeDvn = (code: string) => code.replace(/\D/g, '').replace(/^0+(?=\d)/, '')

export const findDvn = (code: string): DvnEntry | undefined =>
  ownEntry(SILVERDAT_DVN_TABLE, normalizeDvn(code))
