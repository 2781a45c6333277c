/*
 * Hands first name and surname, in that order, to joinNameParts.
 */
import { joinNameParts } from '../../utils/joinTexts'

export const personFullName = (person: { firstName?: string; surname?: string }) =>
  joinNameParts(person.firstName, person.surname)
