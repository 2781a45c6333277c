/** As support has written the number, else with the usual three digits. */
export const counterText = ({ value, str }: { value: number; str?: string }) =>
  str ?? String(value).padStart(3, '0')
