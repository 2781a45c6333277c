/** How a subcontractor is paid for one job. */
export type PaymentModel = {
  type?: 'aw_rate' | 'percentage' | 'fixed'
  /** Money per hour of work. */
  awRate?: number
  percentage?: number
  percentageBase?: 'net_after_discount'
  fixedAmount?: number
  currency?: string
  /** Only an explicit false leaves the consumables out. */
  subGetsConsumables?: boolean
  /** Only an explicit false leaves the preparation out. */
  subGetsVorbereitung?: boolean
  /** From 0 to below 100; absent means the whole amount. */
  consumablesSharePct?: number
}

/** The figures of one job to which a payment model is applied; a missing number counts as 0. */
export type SubCalcInput = {
  totalAW?: number
  demontageAW?: number
  /** Absent means 10. */
  awPerHour?: number
  consumables?: number
  consumablesNet?: number
  preparationAW?: number
  preparationCost?: number
  surchargesTotal?: number
  subtotalAfterDiscountRounded?: number
  netAfterDiscount?: number
  totalNet?: number
  bvatDiscountPercent?: number
  customerDiscountPercent?: number
  teileNet?: number
  teileDiscounted?: boolean
  fremdleistungenNet?: number
  fremdleistungenDiscounted?: boolean
  nebenkostenNet?: number
  nebenkostenDiscounted?: boolean
  demontagePauschalNet?: number
  /** The rest is shown in dialogs and never calculated with. */
  laborCost?: number
  demontageLaborCost?: number
  panelRepairAW?: number
  laborNet?: number
  materialNet?: number
  totalPanelAW?: number
  totalDemontageAW?: number
  atLaborCost?: number
  kleinmaterialAmount?: number
}

/** What a principal lets its subcontractor do with a job. */
export type SubPermissions = {
  canEditRapport?: boolean
  canCreateRapports?: boolean
  canInvoiceCustomerDirect?: boolean
  canCreateNewJobs?: boolean
  noCustomerContact?: boolean
}
