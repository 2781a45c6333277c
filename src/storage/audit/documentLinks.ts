/*
 * Stores directed links between documents and finds them from either end.
 */
import type { DocumentLink } from '../../records/types/audit'
import { generateUUID } from '../../utils/uuid'
import { db } from '../database'
import { softRead } from '../repository/softRead'
import { storeAuditRow } from './storeAuditRow'

/**
 * Id and time are set here, so the same link created twice gives two rows.
 */
export function createLink(link: Omit<DocumentLink, 'id' | 'createdAt'>): Promise<DocumentLink> {
  const row = { ...link, id: generateUUID(), createdAt: new Date().toISOString() }
  return storeAuditRow(db.document_links, row, 'Failed to create document link')
}

/**
 * With a link from a to b, asking for b here finds nothing.
 */
export const getLinksFromDocument = (sourceId: string) =>
  softRead(() => db.document_links.where('sourceId').equals(sourceId).toArray(), [])

export const getLinksToDocument = (targetId: string) =>
  softRead(() => db.document_links.where('targetId').equals(targetId).toArray(), [])
