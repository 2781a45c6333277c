/**
 * A car from above with its sides folded out flat, front at the top. The right half mirrors the
 * left one.
 */
export const CAR_VIEW_BOX = '238 -199.2 1072.3 1238.1'

export type Shape = { path: string; isMirrored?: boolean }

type CarRegion = Shape & {
  id: string
  /** Where the shape itself is too narrow for a finger. */
  reach?: string
}

const FENDER =
  'M405-67H470C502-40 518 70 527 205L519 220H376V150A85 85 0 0 0 376-20C378-48 388-62 405-67Z'
const FRONT_DOOR = 'M376 226H516Q530 224 532 194C550 238 576 284 601 316V406H376Z'
const REAR_DOOR = 'M376 412H601V540L549 612H441A90 90 0 0 0 376 580Z'
const QUARTER_PANEL =
  'M601 549L552 618H446A90 90 0 0 1 376 765V832C378 850 386 860 402 862H506L530 746C552 716 594 664 601 600Z'
const ROOF_RAIL =
  'M580 197H596C612 236 633 258 635 292V592C633 626 612 648 596 686H580C590 644 612 622 614 588V296C612 262 594 236 580 197Z'
const SILL = 'M363 167H371V565H363Z'
const RAIL_REACH = 'M592 197H678V686H592Z'
const SILL_REACH = 'M287 167H373V565H287Z'

/** A later region lies above an earlier one. */
export const CAR_REGIONS: readonly CarRegion[] = [
  {
    id: 'deckel-unten',
    path: 'M609 851Q774 873 939 851L935 888C930 912 918 921 896 921H652C630 921 618 912 613 888Z',
    reach: 'M609 845H939V931H609Z',
  },
  {
    id: 'haube',
    path: 'M626 162Q774 136 922 162V50C922-46 868-81 774-81S626-46 626 50Z',
  },
  {
    id: 'dach',
    path: 'M664 281Q774 265 884 281Q896 284 896 300V576Q896 590 884 592Q774 606 664 592Q652 590 652 576V300Q652 284 664 281Z',
  },
  { id: 'teil-l-v', path: FENDER },
  { id: 'sill-l', path: SILL, reach: SILL_REACH },
  { id: 'teil-l-h', path: QUARTER_PANEL },
  { id: 'ture-l-h', path: REAR_DOOR },
  { id: 'ture-l-v', path: FRONT_DOOR },
  { id: 'dachrahmen-l', path: ROOF_RAIL, reach: RAIL_REACH },
  { id: 'dachrahmen-r', path: ROOF_RAIL, reach: RAIL_REACH, isMirrored: true },
  {
    id: 'deckel-oben',
    path: 'M628 706Q774 728 920 706L925 812Q925 824 912 826Q774 842 636 826Q623 824 623 812Z',
  },
  { id: 'teil-r-v', path: FENDER, isMirrored: true },
  { id: 'sill-r', path: SILL, reach: SILL_REACH, isMirrored: true },
  { id: 'teil-r-h', path: QUARTER_PANEL, isMirrored: true },
  { id: 'ture-r-h', path: REAR_DOOR, isMirrored: true },
  { id: 'türe-r-v', path: FRONT_DOOR, isMirrored: true },
]

const bothSides = (path: string): Shape[] => [{ path }, { path, isMirrored: true }]

const wheel = (y: number) => `M304 ${y}a68 68 0 1 0 136 0a68 68 0 1 0-136 0Z`

/** Below the panels. */
export const CAR_BODY: readonly Shape[] = [
  ...bothSides(wheel(65)),
  ...bothSides(wheel(675)),
  { path: 'M604 196V50C604-66 664-112 774-112S944-66 944 50V196' },
  { path: 'M600 700V872C600 926 660 948 774 948S948 926 948 872V700' },
]

/** The doors below their windows can be chosen through the glass. */
export const CAR_WINDOWS: readonly Shape[] = [
  { path: 'M610 196Q774 152 938 196L886 266Q774 250 662 266Z' },
  { path: 'M664 607Q774 620 884 607L936 686Q774 712 612 686Z' },
  ...bothSides('M542 232C556 264 574 292 590 314V396H542Z'),
  ...bothSides('M542 422H590V536L545 598H542Z'),
]
