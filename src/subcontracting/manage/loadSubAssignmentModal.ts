/**
 * Loads the modal's module when called, not when this loader is imported.
 */
export const loadSubAssignmentModal = async () =>
  (await import('./SubAssignmentModal')).SubAssignmentModal
