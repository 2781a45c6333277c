import { estimateRepo } from '../src/data/repository/estimateRepo'
import { cancelReceipt } from '../src/receipts/cancelReceipt'
import { issueReceipt, readJobToSettle } from '../src/receipts/issueReceipt'

let issued = 0

/** Settles its jobs and takes it back, without an end. */
async function settleForever(window: string) {
  for (let round = 0; ; round += 1) {
    const id = `${window}-${round}`
    await estimateRepo.save({ id, status: 'Erledigt', totalCHF: 100, estimatePayload: {} })
    const receipt = await issueReceipt(await readJobToSettle(id), { paymentMethod: 'cash' })
    issued += 1
    if (receipt && round % 2 === 1) await cancelReceipt(receipt.id, 'Falscher Betrag')
  }
}

/** What would cost somebody money: receipts and jobs that don't agree, and numbers given twice. */
async function findContradictions() {
  const jobs = await estimateRepo.list()
  const receipts = await estimateRepo.listReceipts()
  const live = receipts.filter(({ status }) => status === 'active')
  const links = (pairs: (readonly [string | undefined, string | undefined])[]) =>
    pairs.map((pair) => pair.join(' ')).sort()
  const settled = jobs.filter(({ quittungId }) => quittungId)
  const ofJobs = links(settled.map(({ id, quittungId }) => [id, quittungId]))
  const ofReceipts = links(live.map(({ id, rapportId }) => [rapportId, id]))
  return {
    unpaired: ofJobs.filter((link, index) => link !== ofReceipts[index]),
    isLonger: ofReceipts.length > ofJobs.length,
    doubles: receipts.length - new Set(receipts.map(({ receiptNumber }) => receiptNumber)).size,
  }
}

/** What the tests call inside a page, faster than any hand could. */
export const receipts = { countIssued: () => issued, findContradictions, settleForever }

declare global {
  interface Window {
    receipts: typeof receipts
  }
}

window.receipts = receipts
