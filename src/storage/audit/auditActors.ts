import type { AuditActor } from '../../records/types/audit'

export const buildUserActor = (company: string | undefined): AuditActor => ({
  actorId: 'user',
  actorName: company || 'Benutzer',
  actorType: 'user',
})

export const buildSystemActor = (): AuditActor => ({
  actorId: 'system',
  actorName: 'System',
  actorType: 'system',
})

export const buildMigrationActor = (label: string): AuditActor => ({
  actorId: 'migration',
  actorName: `Datenmigration ${label}`,
  actorType: 'migration',
})
