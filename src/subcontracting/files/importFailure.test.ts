/*
 * Checks that refusals and obstacles reach the user as finished sentences, through
 * explainImportFailure for thrown errors and describeObstacle for what was found beforehand. Both
 * use the current text table, so the patterns match its German words.
 */
import { expect, test } from 'vitest'
import { subImportError } from '../../records/jobFiles/subImportError'
import { currentTexts } from '../../storage/stores/currentTexts'
import { describeObstacle } from './fileTexts'
import { explainImportFailure } from './importFailure'

// The last row has a code that exists on every object's prototype: it must count as unknown, and
// the failure keeps its own message.
test.each([
  ['SUB_RESEND_ARCHIVED', { reportNumber: 'R-1' }, /archiviert .* \(R-1\)$/],
  ['SUB_CORRECTION_NO_MATCH', {}, /kein passender Rapport gefunden$/],
  ['SUB_RESEND_FORWARDED', { reportNumber: 'R-1', forwardedToCompany: 'T' }, /R-1 wurde an T/],
  ['SUB_FORWARD_NUMBER_CONFLICT', { reportNumber: 'R-1' }, /R-1 existiert bereits/],
  ['SUB_FORWARD_NUMBER_CONFLICT', { ownForward: true }, /stammt von Ihnen/],
  ['toString', {}, /^message$/],
])('%s with %o is told in the words of the user', (code, fields, text) => {
  const failure = explainImportFailure(subImportError(code, 'message', fields), currentTexts())
  expect(failure).toMatchObject({ message: expect.stringMatching(text) })
})

test.each([
  'SUB_RESEND_FORWARDED',
  'SUB_RESEND_ARCHIVED',
  'SUB_CORRECTION_NO_MATCH',
  'SUB_FORWARD_OWN',
  'SUB_FORWARD_NUMBER_CONFLICT',
  'SUB_COMPLETION_NO_MATCH',
  'SUB_COMPLETION_AMBIGUOUS',
])('what stands in the way is told without gaps: %s', (code) => {
  // Without a job the company becomes a dash; a brace left over would mean an unfilled
  // placeholder.
  expect(describeObstacle({ code, number: 'SUB-1' }, currentTexts())).not.toMatch(/[{}]/)
})
