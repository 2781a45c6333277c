import type { ReactNode } from 'react'
import {
  type JobMark,
  type JobSign,
  type JobTask,
  type MarkSource,
  useMarks,
} from '../jobs/jobMarks'
import type { EstimateRecord } from '../records/types/estimate'
import { useNavigation } from '../state/navigation'
import { Badge } from '../ui/Badge'
import { cx } from '../ui/cx'
import { openRowMenu } from './RowMenu'
import { useRowParts } from './rowParts'

type Word = JobTask | JobMark

export type MarksOfRow = {
  signs: readonly JobSign[]
  /** The row has room for the first; mostly tasks come before all others. */
  words: readonly Word[]
}

const NONE: readonly MarkSource<Word>[] = []

/** Gives a function that tells the marks of any job. */
export function useRowMarks() {
  const { signs, tasks, marks, firstOnTab } = useRowParts()
  const [listSigns, listTasks, listMarks] = [useMarks(signs), useMarks(tasks), useMarks(marks)]
  const listFirst = useMarks<Word>(firstOnTab?.words ?? NONE)
  const isOnTab = useNavigation(({ activeDocumentTab }) => activeDocumentTab === firstOnTab?.tab)
  return (job: EstimateRecord): MarksOfRow => ({
    signs: listSigns(job),
    words: withoutRepetition([
      ...(isOnTab ? listFirst(job) : []),
      ...listTasks(job),
      ...listMarks(job),
    ]),
  })
}

const withoutRepetition = (words: readonly Word[]) =>
  words.filter(({ text }, index) => words.findIndex((word) => word.text === text) === index)

type Props = { jobId: string; marks: MarksOfRow; tabIndex: number }

/** On the phone they have a line of their own, which begins with the words. */
export function RowMarks({ marks: { signs, words }, ...row }: Props) {
  const [word, ...others] = words
  return (
    <>
      <RowSigns {...row} signs={signs} />
      {others.length > 0 && <OtherMarks {...row} others={others} all={[...words, ...signs]} />}
      {word && (
        <Mark {...row} {...word} className="min-w-0 max-lg:order-first">
          <Badge
            {...('tone' in word ? { tone: word.tone } : { className: PLAIN })}
            icon={word.icon}
          >
            {word.short ? <ByRoom text={word.text} short={word.short} /> : word.text}
          </Badge>
        </Mark>
      )}
    </>
  )
}

/** The window is narrow, yet the row is one line. */
const ByRoom = ({ text, short }: { text: string; short: string }) => (
  <>
    <span className="lg:max-xl:hidden">{text}</span>
    <span className="hidden lg:max-xl:inline">{short}</span>
  </>
)

type SignsProps = { jobId: string; tabIndex?: number; signs: readonly JobSign[] }

export const RowSigns = ({ signs, ...row }: SignsProps) =>
  signs.map((sign) => (
    <Mark key={sign.text} {...row} {...sign} className="text-ink-soft shrink-0 max-lg:order-last">
      <sign.icon role="img" aria-label={sign.text} className="size-4" />
      {sign.count}
    </Mark>
  ))

/** As high as the buttons beside them, and as wide. */
const THUMB = 'coarse:reach coarse:-my-1.5 coarse:h-9 coarse:min-w-9 coarse:justify-center'

const PLAIN = 'bg-transparent max-lg:px-0'

type MarkProps = JobMark & {
  jobId: string
  tabIndex?: number | undefined
  className: string
  children: ReactNode
}

export function Mark({
  jobId,
  tabIndex,
  text,
  title = text,
  open,
  className,
  children,
}: MarkProps) {
  const look = cx('flex items-center text-xs tabular-nums', className)
  if (!open) {
    return (
      <span title={title} className={look}>
        {children}
      </span>
    )
  }
  return (
    <button
      type="button"
      title={title}
      tabIndex={tabIndex}
      onClick={() => open(jobId)}
      className={cx(look, THUMB)}
    >
      {children}
    </button>
  )
}

type OthersProps = {
  jobId: string
  tabIndex: number
  others: readonly JobMark[]
  all: readonly JobMark[]
}

/** Unfolds every mark with its whole text, which the title hides from a finger. */
function OtherMarks({ jobId, tabIndex, others, all }: OthersProps) {
  const label = others.map(({ text }) => text).join(', ')
  const items = all.map(({ text, icon, title, open }) => ({
    label: text,
    icon,
    ...(title && title !== text && { note: title }),
    onClick: () => open?.(jobId),
  }))
  return (
    <button
      type="button"
      title={label}
      tabIndex={tabIndex}
      aria-haspopup="menu"
      onClick={({ currentTarget: anchor }) =>
        openRowMenu({ jobId, anchor, label, listItems: () => items })
      }
      className={cx('text-ink-soft hover:text-ink shrink-0 px-1 text-xs', THUMB)}
    >
      +{others.length}
    </button>
  )
}
