export type JobType = 'HAGEL' | 'PARKSCHADEN'

/** One entry by document type; settings from older releases also have a plain one for jobs. */
type SlotMap<Value> = {
  kostenvoranschlag?: { [Type in JobType]?: Value } | Value
  arbeitsrapport?: { [Type in JobType]?: Value } | Value
  /** Parking-damage work reports of older releases. */
  parkschadenrapport?: Value
  quittung?: Value
  rechnung?: Value
  sub_arbeitsrapport?: Value
  mietvertrag?: Value
}

export type ReportPrefixes = SlotMap<string>

/** Each is the next number to issue. */
export type ReportCounters = SlotMap<number> & {
  /** Marks of a counter that was set by hand for all devices, by slot key. */
  _forcedValues?: { [slotKey: string]: number }
  _forcedAtMs?: { [slotKey: string]: number }
}
