import { execFileSync } from 'node:child_process'
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import type { VaultFs } from '../../host/workFolder/vaultFs'
import { tablesWith } from '../../records/recordFacts'
import { recordTableOf } from '../../vault/records/recordKinds'

type Rows = readonly { id?: unknown }[]
export type Tables = { readonly [name: string]: Rows }
type Export = { name: string; tables: Tables }

/** They follow from other records, and are known before their files tell so. */
const LINKS = [
  'invoiceId',
  'quittungId',
  'receiptId',
  'creditedByInvoiceId',
  'creditedByInvoiceNumber',
  'replacedByInvoiceId',
  'replacedByInvoiceNumber',
  'replacedByRentalId',
  'paymentsElsewhere',
  'actualPaymentAmount',
  'paymentReceivedAt',
  'paymentNote',
]

const withoutLinks = (rows: Rows) =>
  rows.map((row) =>
    Object.fromEntries(Object.entries(row).filter(([name]) => !LINKS.includes(name))),
  )

const FILED = [...tablesWith({ hasOwnFile: true }), 'photos', 'documents']

/** The records as a device has them, so far as they lie in files of their own. */
export const filedTables = (tables: Tables): Tables =>
  Object.fromEntries(FILED.map((name) => [name, withoutLinks(tables[name] ?? [])]))

/** The same as the files hold them. */
export async function readRecordFiles(folder: VaultFs): Promise<Tables> {
  const rows = new Map<string, { id?: unknown }[]>(FILED.map((name) => [name, []]))
  const { body } = await folder.listVaultDir({ recursive: true, maxEntries: 1_000_000 })
  for (const { relativePath } of body.entries ?? []) {
    const table = recordTableOf(relativePath)
    if (!table) continue
    const file = await folder.readVaultFile({ relativePath })
    const text = Buffer.from(file.body.base64 ?? '', 'base64').toString()
    const { photos = [], documents = [], photoCount, ...row } = JSON.parse(text)
    rows.get(table)?.push(row)
    rows.get('photos')?.push(...photos)
    rows.get('documents')?.push(...documents)
  }
  return Object.fromEntries([...rows].map(([name, all]) => [name, withoutLinks(all)]))
}

/** One program that starts the others: each start costs a large process like this one much time. */
const COMPARE = `
for file; do jq -S 'map_values(sort_by(.id))' "$file" > "$file.sorted" || exit 2; done
first=$1.sorted; shift
for file; do diff -U 4 "$first" "$file.sorted"; [ $? -lt 2 ] || exit 2; done`

/** Not by any code of the application: "jq" sorts the rows and fields, and "diff" compares them. */
export function findDifferences(exports: readonly Export[]): string[] {
  const folder = mkdtempSync(join(tmpdir(), 'zelvano-weeks-'))
  try {
    const paths = exports.map(({ name, tables }) => {
      const path = join(folder, name)
      writeFileSync(path, JSON.stringify(tables))
      return path
    })
    const differences = execFileSync('sh', ['-c', COMPARE, 'compare', ...paths], {
      encoding: 'utf8',
      maxBuffer: 2 ** 28,
    })
    return differences ? [differences] : []
  } finally {
    rmSync(folder, { recursive: true })
  }
}
