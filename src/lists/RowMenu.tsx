import { create } from 'zustand'
import { FloatingMenu, type MenuItems } from '../ui/Menu'
import { useIsRunning } from './rowActions'

type OpenMenu = {
  jobId: string
  anchor: HTMLElement
  label: string
  /** As they are offered at this moment: what is under way may end while the menu is open. */
  listItems: () => MenuItems
}

const useOpenMenu = create<{ open: OpenMenu | undefined }>(() => ({ open: undefined }))

export const openRowMenu = (open: OpenMenu) => useOpenMenu.setState({ open })

export const useIsMenuOpen = (jobId: string) => useOpenMenu(({ open }) => open?.jobId === jobId)

/** Serves all rows: a menu in each would make a long list slow. */
export function RowMenu() {
  const open = useOpenMenu((menu) => menu.open)
  useIsRunning(open?.jobId ?? '')
  return (
    <FloatingMenu
      anchor={open?.anchor}
      label={open?.label ?? ''}
      items={open?.listItems() ?? []}
      onClose={() => useOpenMenu.setState({ open: undefined })}
    />
  )
}
