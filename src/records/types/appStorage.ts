/** Device-local state kept beside the records. */
export type AppStorageRow = { key: string; value: unknown }
