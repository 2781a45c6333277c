/*
 * Checks whose wish decides about the reports of a principal's customer, and which reports follow
 * from it. The table passes the result of resolveSubAttachPrefs straight on to
 * resolveAttachVariants, so the same two flags lead to another mandatory report when they come
 * from the job alone.
 */
import { expect, test } from 'vitest'
import { resolveAttachVariants, resolveSubAttachPrefs } from './customerReports'

const onlyInsurers = { attachRapportKunde: false, attachRapportVersicherung: true }

test('the own choice goes before the wish of the principal, and that before the job', () => {
  // The override names one report only, and the flags of the row aren't merged into it.
  const decided = { ...onlyInsurers, subAttachOverride: { kunde: true } }
  expect(resolveSubAttachPrefs(decided)).toEqual({ prefs: { kunde: true }, source: 'override' })
  // A choice that was taken back is none.
  const undecided = { ...onlyInsurers, subAttachOverride: {} }
  expect(resolveSubAttachPrefs(undecided).source).toBe('delegation')
  // An empty row has neither flag and gives way to the snapshot.
  expect(resolveSubAttachPrefs({}, onlyInsurers).source).toBe('snapshot')
  expect(resolveSubAttachPrefs(undefined).source).toBe('default')
})

test.each([
  ['without a discount', false, resolveSubAttachPrefs(onlyInsurers), 'kunde', []],
  [
    'by the wish of the principal',
    true,
    resolveSubAttachPrefs(onlyInsurers),
    'versicherung',
    [{ variant: 'kunde', preTicked: false }],
  ],
  [
    'by the job alone',
    true,
    resolveSubAttachPrefs({}, onlyInsurers),
    'kunde',
    [{ variant: 'versicherung', preTicked: true }],
  ],
  [
    'as long as nobody decides',
    true,
    resolveSubAttachPrefs({}),
    'kunde',
    [{ variant: 'versicherung', preTicked: false }],
  ],
])('%s the customer gets the right report', (_, hasDiscount, choice, mandatoryVariant, optional) =>
  expect(resolveAttachVariants(hasDiscount, choice)).toEqual({
    mandatoryWithDiscount: hasDiscount && mandatoryVariant === 'kunde',
    mandatoryVariant,
    optional,
  }),
)
