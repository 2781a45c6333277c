/*
 * Adds the right to create reports to partners and assignments whose permissions show no later
 * decision. The partner lists in the store are mended first, then the assignments through the
 * repository, which also leave one summary in the history. A mended row no longer meets the test,
 * so mending it again changes nothing.
 */
import { auditLog } from '../../locales/de/auditLog'
import { stampRow } from '../../records/contacts/changedRow'
import { DEFAULT_SUB_PERMISSIONS } from '../../records/subWork/subPermissions'
import type { SubPermissions } from '../../records/types/paymentModel'
import type { PartyId, RowTimes } from '../../records/types/stamp'
import type { SubAssignment } from '../../records/types/subAssignment'
import { estimateRepo } from '../../storage/repository/estimateRepo'
import { storeMasterList, useMasterLists } from '../../storage/stores/masterLists'
import { fillPlaceholders } from '../../utils/fillPlaceholders'
import { logRepair } from '../logRepair'

/**
 * Releases that knew no right to create reports gave it to everybody. Whatever one of today has saved
 * says what somebody decided, also where this device is new.
 */
const needsCreateRapportsPermission = (permissions: SubPermissions | undefined) =>
  permissions !== undefined &&
  (permissions.canCreateRapports !== true || !Object.hasOwn(permissions, 'canEditRapport'))

/**
 * The order matters. The right to edit is only a default, which a stored value overrides, while
 * the right to create comes last and wins: with both stored as false, editing stays false and
 * creating becomes true.
 */
const withCreateRapportsPermission = (permissions: SubPermissions): SubPermissions => ({
  canEditRapport: true,
  ...permissions,
  canCreateRapports: true,
})

type Partner = {
  id?: PartyId
  archivedAt?: number
  updatedAt?: number
  times?: RowTimes
  permissions?: SubPermissions
  permissionsAuthoritativeAt?: string
}

/** A partner who was entered whole by a release of today, or whose rights were changed by one. */
const isDecidedOn = (times: RowTimes | undefined) =>
  times !== undefined && (times.permissions !== undefined || times[''] === times.at)

/**
 * Hands back the very same object where nothing is to be mended. mendPartners compares by identity
 * and relies on that.
 */
const mendPartner =
  (whereNone: SubPermissions | undefined) =>
  <Row extends Partner>(row: Row): Row => {
    const { permissions = whereNone, archivedAt, times, permissionsAuthoritativeAt } = row
    const isDecided = archivedAt || isDecidedOn(times) || permissionsAuthoritativeAt
    if (isDecided || !permissions) return row
    // Asks row.permissions, not the variable: a partner without any has just been given the
    // defaults, and these must be written even if they lack nothing.
    if (row.permissions && !needsCreateRapportsPermission(permissions)) return row
    return stampRow({ ...row, permissions: withCreateRapportsPermission(permissions) }, row)
  }

const mendSubcontractor = mendPartner(DEFAULT_SUB_PERMISSIONS)
/** Of a principal without any nobody knows what he allows. */
const mendPrincipal = mendPartner(undefined)

function mendPartners() {
  const { subcontractors, auftraggeber } = useMasterLists.getState()
  // A list is stored only if at least one row would change, so later runs write nothing. The
  // callback mends the list it is given rather than reusing this result.
  if (subcontractors.some((row) => mendSubcontractor(row) !== row)) {
    storeMasterList('subcontractors', (list) => list.map(mendSubcontractor))
  }
  if (auftraggeber.some((row) => mendPrincipal(row) !== row)) {
    storeMasterList('auftraggeber', (list) => list.map(mendPrincipal))
  }
}

const isToMend = ({ stamps, permissions }: SubAssignment) =>
  !stamps && needsCreateRapportsPermission(permissions)

async function mendAssignments() {
  const rows = await estimateRepo.listSubAssignments()
  const old = rows.filter(isToMend)
  // Tests the row once more, as the one handed over for writing may differ from the one listed
  // before.
  const mend = (row: SubAssignment): SubAssignment =>
    isToMend(row)
      ? { ...row, permissions: withCreateRapportsPermission(row.permissions ?? {}) }
      : row
  // Awaited one by one, so the entry below is written only when every change went through. A
  // failure ends the run without it.
  for (const { id } of old) await estimateRepo.changeSubAssignment(id, mend, { isAutomatic: true })
  if (old.length === 0) return
  void logRepair('sub-permissions', {
    entityType: 'assignment',
    entityId: 'sub-permissions-migration',
    eventName: 'sub_assignment.permissions_backfill',
    summary: fillPlaceholders(auditLog.logPermissionAdded, { n: old.length }),
    metadata: { scanned: rows.length, patched: old.length, errors: 0 },
  })
}

export async function migrateSubPermissions() {
  mendPartners()
  await mendAssignments()
}
