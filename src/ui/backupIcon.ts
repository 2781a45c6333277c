/** Marks the menu that saves everything, also where a text leads to it. */
export { DatabaseBackup as BACKUP_ICON } from 'lucide-react'
