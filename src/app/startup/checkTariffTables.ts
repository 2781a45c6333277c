/** The console of every start tells whoever helps a user if the tables give the published work units. */
export async function checkTariffTables() {
  const [{ HAIL_PROFILES }, { verifyVffsLookup, verifyZurichLookup }] = await Promise.all([
    import('../../engine/hail/swissTariffs'),
    import('../../engine/hail/swissTariffChecks'),
  ])
  verifyVffsLookup(HAIL_PROFILES)
  verifyZurichLookup(HAIL_PROFILES)
}
