const MAX_LENGTH = 80

/** A part of a file name that every system takes. */
export const sanitizeFilename = (text: string) =>
  text.replace(/[^a-zA-Z0-9äöüÄÖÜéèêàâùûçñß._-]/g, '_').slice(0, MAX_LENGTH)
