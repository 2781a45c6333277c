import { cx } from '../../ui/cx'

type Props = { text: string; className?: string | undefined }

/** One line however long the name is. */
export const NameCell = ({ text, className }: Props) => (
  <span title={text} className={cx('block truncate', className)}>
    {text}
  </span>
)

export const NumberCell = ({ text }: { text: string }) => (
  <span title={text} className="keep-end block truncate">
    <bdi dir="ltr">{text}</bdi>
  </span>
)

export const CustomerCell = ({ name }: { name: string }) => (
  <NameCell text={name} className="font-semibold" />
)
