import { ChevronDown, ChevronUp } from 'lucide-react'
import { useState } from 'react'
import type { ParkDamageItem } from '../../engine/parking/parkItems'
import { useI18n } from '../../locales/LocaleProvider'
import { Badge } from '../../ui/Badge'
import { Button } from '../../ui/Button'
import { DamageWords, listWords, RepairResult } from './DamageWords'

const GROUPS = ['Lage', 'Zustand', 'Schwierigkeit', 'Methode']

type Options = {
  /** Unfolded until another damage is added, unless the user says otherwise. */
  isNew?: boolean
  hidden?: readonly string[]
  /** With the repair result, which other modes show always. */
  hasResult?: boolean
}

/** What few damages need, and the button that unfolds it. */
export function useMoreOptions(
  item: ParkDamageItem,
  { isNew = false, hidden = [], hasResult = false }: Options,
) {
  const { t } = useI18n()
  const [chosen, setChosen] = useState<boolean>()
  const isOpen = chosen ?? isNew
  const words = listWords(GROUPS, hidden).flatMap((group) => group.words)
  const used = words.filter((word) => item.descriptors?.includes(word)).length
  const button = (
    <Button
      variant="ghost"
      size="sm"
      icon={isOpen ? ChevronUp : ChevronDown}
      aria-expanded={isOpen}
      onClick={() => setChosen(!isOpen)}
    >
      {t.parkMehrOptionen}
      {!isOpen && used > 0 && <Badge className="ml-1.5">{used}</Badge>}
    </Button>
  )
  const options = isOpen && (
    <>
      <DamageWords item={item} groups={GROUPS} hidden={hidden} />
      {hasResult && <RepairResult item={item} keepsReasons={false} />}
    </>
  )
  return { button, options }
}
