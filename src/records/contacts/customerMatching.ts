import { foldCase } from '../../utils/textMatching'
import type { CustomerRecord } from '../types/customer'
import { customerMatchName, customerMatchNameFolded } from './customerMatchNames'

/** From this similarity on two name keys may mean the same customer. */
export const CUSTOMER_SIMILARITY_THRESHOLD = 0.85
/** Shorter name keys are never compared for similarity. */
export const SIMILARITY_MIN_KEY_LENGTH = 4

/** An address-book customer who may be the customer of an incoming job. */
export type TransferCustomerMatch = {
  customer: CustomerRecord
  tier: 'exact' | 'equivalent' | 'similar'
  emailAgrees: boolean
  /** Several matched equally well and none by e-mail. */
  ambiguous?: boolean
}

/** Least number of letters to insert, delete or replace. */
function editDistance(a: string, b: string) {
  let row = Array.from({ length: b.length + 1 }, (_, index) => index)
  for (let i = 0; i < a.length; i++) {
    const next = [i + 1]
    for (let j = 0; j < b.length; j++) {
      const replaced = (row[j] ?? 0) + (a[i] === b[j] ? 0 : 1)
      next.push(Math.min(replaced, (row[j + 1] ?? 0) + 1, (next[j] ?? 0) + 1))
    }
    row = next
  }
  return row[b.length] ?? 0
}

/** From 0 to 1, which is equal. */
export function stringSimilarity(a: string, b: string) {
  if (!a || !b) return 0
  return 1 - editDistance(a, b) / Math.max(a.length, b.length)
}

const emailKey = ({ email }: CustomerRecord) => foldCase(email ?? '')

function agreesByEmail(customer: CustomerRecord, wanted: CustomerRecord) {
  return emailKey(wanted) !== '' && emailKey(customer) === emailKey(wanted)
}

type Tier = TransferCustomerMatch['tier']

/** Of several with the same name the one whose e-mail agrees. */
function pickEqual(
  equal: readonly CustomerRecord[],
  wanted: CustomerRecord,
  tier: Tier,
): TransferCustomerMatch | undefined {
  const agreeing = equal.find((customer) => agreesByEmail(customer, wanted))
  const customer = agreeing ?? equal[0]
  if (!customer) return undefined
  const isAmbiguous = equal.length > 1 && !agreeing
  return { customer, tier, emailAgrees: Boolean(agreeing), ...(isAmbiguous && { ambiguous: true }) }
}

function findSimilarName(
  customers: readonly CustomerRecord[],
  wanted: CustomerRecord,
): TransferCustomerMatch | undefined {
  const name = customerMatchNameFolded(wanted)
  if (name.length < SIMILARITY_MIN_KEY_LENGTH) return undefined
  const [best] = customers
    .map((customer) => ({ customer, key: customerMatchNameFolded(customer) }))
    .filter(({ key }) => key.length >= SIMILARITY_MIN_KEY_LENGTH)
    .map(({ customer, key }) => ({
      customer,
      score: stringSimilarity(key, name),
      emailAgrees: agreesByEmail(customer, wanted),
    }))
    .filter(({ score }) => score >= CUSTOMER_SIMILARITY_THRESHOLD)
    .sort((a, b) => b.score - a.score || Number(b.emailAgrees) - Number(a.emailAgrees))
  return best && { customer: best.customer, tier: 'similar', emailAgrees: best.emailAgrees }
}

/** Who of the address book may be the customer of a job from another workshop. */
export function matchTransferCustomer(
  wanted: CustomerRecord | null | undefined,
  customers: readonly CustomerRecord[],
): TransferCustomerMatch | undefined {
  if (!wanted || !customerMatchName(wanted)) return undefined
  const live = customers.filter(({ archivedAt }) => !archivedAt)
  const having = (nameOf: typeof customerMatchName) => {
    const name = nameOf(wanted)
    return name ? live.filter((customer) => nameOf(customer) === name) : []
  }
  return (
    pickEqual(having(customerMatchName), wanted, 'exact') ??
    pickEqual(having(customerMatchNameFolded), wanted, 'equivalent') ??
    findSimilarName(live, wanted)
  )
}

/** Such a match is linked without asking. */
export function isConfidentCustomerMatch(match: TransferCustomerMatch | null | undefined) {
  return !!match && !match.ambiguous && match.tier !== 'similar'
}
