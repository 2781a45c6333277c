/** One of several businesses kept apart on this computer. */
export type CompanyProfile = {
  /** The empty text for the default profile. */
  slug: string
  label?: string
  isCurrent?: boolean
  canRemove?: boolean
}
