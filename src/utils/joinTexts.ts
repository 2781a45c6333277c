type Text = string | null | undefined

/** First name and surname, or make and model; what is missing leaves no blank. */
export const joinNameParts = (first: Text, second: Text) =>
  `${first?.trim() ?? ''} ${second?.trim() ?? ''}`.trim()

export const joinSearchDetails = (details: readonly Text[]) =>
  details
    .map((text) => text?.trim())
    .filter(Boolean)
    .join(' · ')
