/*
 * Builds the actor fields that audit rows carry, each kind with one fixed `actorId`, so the id
 * tells the kind of actor and not which person acted.
 */
import { auditLog } from '../../locales/de/auditLog'
import type { AuditActor } from '../../records/types/audit'
import { fillPlaceholders } from '../../utils/fillPlaceholders'

/**
 * An empty company name falls back to the translated word too.
 */
export const buildUserActor = (company: string | undefined): AuditActor => ({
  actorId: 'user',
  actorName: company || auditLog.actorUser,
  actorType: 'user',
})

export const buildSystemActor = (): AuditActor => ({
  actorId: 'system',
  actorName: 'System',
  actorType: 'system',
})

export const buildMigrationActor = (label: string): AuditActor => ({
  actorId: 'migration',
  actorName: fillPlaceholders(auditLog.actorMigration, { label }),
  actorType: 'migration',
})
