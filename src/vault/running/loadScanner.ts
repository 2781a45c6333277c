/** Most of its code is needed only once there is a work folder. */
export async function loadScanner() {
  const [{ scanVaultIntoDatabase }, { hasVaultChangedSinceLastScan }] = await Promise.all([
    import('../scan/scanVaultIntoDatabase'),
    import('../scan/hasVaultChangedSinceLastScan'),
  ])
  return { scanVaultIntoDatabase, hasVaultChangedSinceLastScan }
}
