import { createContext, type ReactNode, use } from 'react'

export const FooterContext = createContext<ReactNode>(null)

type PageProps = {
  /** Stands on the first sheet only: the address window of a letter. */
  opening?: ReactNode
  children: ReactNode
}

/** Its content may run over any number of sheets; each keeps its margins and the footer's room. */
export const Page = ({ opening, children }: PageProps) => (
  <section className="page">
    {opening}
    <table className="sheet" role="presentation">
      <thead>
        <tr>
          <td className="sheet-top" />
        </tr>
      </thead>
      <tbody>
        <tr>
          <td className="sheet-body">{children}</td>
        </tr>
      </tbody>
      <tfoot>
        <tr>
          <td className="sheet-foot">{use(FooterContext)}</td>
        </tr>
      </tfoot>
    </table>
  </section>
)
