/*
 * Holds the look shared by menu panels, their separator lines and the bands around nested items.
 */
import { Menu as Base } from '@base-ui/react/menu'
import type { ReactNode } from 'react'

export const MENU_PANEL_CLASS =
  'max-h-(--available-height) min-w-52 overflow-y-auto overscroll-contain rounded-lg bg-sheet p-1 text-left shadow-float outline-none [scrollbar-width:thin]'

export function MenuSeparator() {
  // The negative side margin cancels the panel's `p-1`, so the line runs from edge to edge.
  return <Base.Separator className="bg-rule -mx-1 my-1 h-px" />
}

/** A band that holds together what belongs to one item. */
export function MenuGroup({ children }: { children: ReactNode }) {
  return (
    <Base.Group className="border-rule bg-quiet -mx-1 my-1 border-y p-1">{children}</Base.Group>
  )
}
