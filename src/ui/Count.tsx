/** How many there are, small beside a name. */
export function Count({ value }: { value: number }) {
  return (
    <span className="bg-desk text-ink-soft rounded-full px-2 text-xs font-medium">{value}</span>
  )
}
