type BadgeProps = {
  /** Whether it makes the work dearer or cheaper; without it, a plain word. */
  tone?: 'more' | 'less'
  children: string
}

export const Badge = ({ tone, children }: BadgeProps) => (
  <span className={tone ? `badge badge-${tone}` : 'badge'}>{children}</span>
)
