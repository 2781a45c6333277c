import {
  Building2,
  Car,
  CloudHail,
  Database,
  FileText,
  KeyRound,
  Landmark,
  LifeBuoy,
  type LucideIcon,
  Mail,
  MonitorCog,
  Users,
} from 'lucide-react'
import type { SettingsTab } from '../settingsCard'

/** In the order of the list. */
export const SETTINGS_TABS = {
  betrieb: Building2,
  finanzen: Landmark,
  hagelschaden: CloudHail,
  parkschaden: Car,
  mietfahrzeug: KeyRound,
  dokumente: FileText,
  email: Mail,
  team: Users,
  anwendung: MonitorCog,
  speicher: Database,
  support: LifeBuoy,
} satisfies Record<SettingsTab, LucideIcon>

export const TAB_NAMES = Object.keys(SETTINGS_TABS) as SettingsTab[]

const STORAGE_KEY = 'xqb_settings_tab'

/** As long as the window is open, the settings open where they were left. */
export const rememberTab = (tab: SettingsTab) => sessionStorage.setItem(STORAGE_KEY, tab)

export const recallTab = () => sessionStorage.getItem(STORAGE_KEY)
