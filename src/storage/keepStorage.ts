/**
 * When the disk gets full, browsers delete all that a page has stored, unless they have promised to
 * keep it. Some ask the user first.
 */
export async function keepStorage() {
  // Only pages with a secure address have it.
  const { storage } = navigator
  if (storage && !(await storage.persisted())) await storage.persist()
}
