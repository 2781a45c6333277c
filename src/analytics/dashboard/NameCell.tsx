import { cx } from '../../ui/cx'

type Props = { text: string; className?: string }

/** One line however long the name is; customers get a little more room than cars. */
export const NameCell = ({ text, className }: Props) => (
  <span title={text} className={cx('contain-inline-size block truncate', className)}>
    {text}
  </span>
)

export const NumberCell = ({ text }: { text: string }) => (
  <span title={text} className="keep-end block truncate contain-inline-size">
    <bdi dir="ltr">{text}</bdi>
  </span>
)

export const CustomerCell = ({ name }: { name: string }) => (
  <NameCell text={name} className="min-w-44 font-semibold" />
)

export const VehicleCell = ({ name, isSoft }: { name: string; isSoft?: boolean }) => (
  <NameCell text={name} className={cx('min-w-32', isSoft && 'text-ink-soft')} />
)
