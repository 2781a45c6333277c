import { Component, type ReactNode } from 'react'
import { useI18n } from '../locales/LocaleProvider'
import type { EstimateRecord } from '../records/types/estimate'

type Props = { job: EstimateRecord; children: ReactNode }
type State = { job?: EstimateRecord; hasFailed: boolean }

/** One job that cannot be drawn must not take the list with it. */
export class RowBoundary extends Component<Props, State> {
  override state: State = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  /** The job may have been mended. */
  static getDerivedStateFromProps = ({ job }: Props, state: State): State | null =>
    job === state.job ? null : { job, hasFailed: false }

  override render() {
    return this.state.hasFailed ? <FailedRow job={this.props.job} /> : this.props.children
  }
}

function FailedRow({ job }: Pick<Props, 'job'>) {
  const { t } = useI18n()
  return (
    <tr className="border-rule block border-b px-4 py-2 text-red-700 lg:pl-12">
      <td>
        {t.errorLoadingEstimate}: {String(job.reportNumber || job.id)}
      </td>
    </tr>
  )
}
