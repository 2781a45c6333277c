type WorkProps = {
  /** Work units or hours, as they are written. */
  children: string
  /** Refer to footnotes; their room is always free, so that they never move a figure. */
  marks?: string
}

export const Work = ({ children, marks }: WorkProps) => (
  <span className="work">
    {children}
    <b className="mark">{marks}</b>
  </span>
)
