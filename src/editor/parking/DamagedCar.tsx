import type { ReactNode } from 'react'
import { useI18n } from '../../locales/LocaleProvider'
import { findParkPanelId } from '../../records/jobs/parkPanels'
import { useMediaQuery } from '../../ui/useMediaQuery'
import { ParkingCarDiagram } from './ParkingCarDiagram'

type Props = {
  /** Of the damaged panels, as stored. */
  panelNames: readonly string[]
  onAdd: (panelName: string, isCustom: boolean) => void
  /** Gets the stored name of a panel that is damaged already. */
  onOpen: (panelName: string) => void
  children: ReactNode
}

/**
 * The damages beside their car, which shows where they are. A click leads to the damage of a panel,
 * or adds one. Where there is no room for both, the car goes once the first damage is entered.
 */
export function DamagedCar({ panelNames, onAdd, onOpen, children }: Props) {
  const { t } = useI18n()
  const hasRoom = useMediaQuery('(width >= 80rem)')
  const isEmpty = panelNames.length === 0
  const storedNames = new Map(
    panelNames.flatMap((name) => {
      const id = findParkPanelId(name, t)
      return id ? [[id, name]] : []
    }),
  )
  function pick(panelName: string, isCustom: boolean) {
    const known = storedNames.get(findParkPanelId(panelName, t) ?? '')
    if (known === undefined) onAdd(panelName, isCustom)
    else onOpen(known)
  }
  return (
    <div className="border-rule border-t xl:grid xl:grid-cols-[auto_1fr]">
      {(hasRoom || isEmpty) && (
        <div className="border-rule grid justify-center p-4 xl:block xl:border-r">
          <div className="sticky top-4">
            <ParkingCarDiagram
              width={hasRoom ? '13rem' : undefined}
              usedPanelIds={new Set(storedNames.keys())}
              onPanelClick={pick}
            />
          </div>
        </div>
      )}
      <div className="-mt-px min-w-0">
        {isEmpty && <p className="text-ink-soft px-4 pt-4">{t.parkNoItems}</p>}
        {children}
      </div>
    </div>
  )
}
