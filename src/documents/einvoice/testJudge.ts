import { existsSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { gunzipSync } from 'node:zlib'
import { XmlDocument, XsdValidator } from 'libxml2-wasm'
import { xmlRegisterFsInputProviders } from 'libxml2-wasm/lib/nodejs.mjs'
import SaxonJS from 'saxon-js'

/** They lie beside the checkout. */
const findRules = () =>
  ['../shared', '../../shared']
    .map((folder) => join(process.cwd(), folder, 'data/einvoice-rules'))
    .find(existsSync)

/**
 * The official rules: they name those that an invoice breaks, and fail where not even the schema is
 * kept. Nothing where they aren't at hand.
 */
export function loadJudge() {
  const folder = findRules()
  if (!folder) return undefined
  xmlRegisterFsInputProviders()
  const url = join(folder, 'xsd/CrossIndustryInvoice_100pD16B.xsd')
  const schema = XsdValidator.fromDoc(XmlDocument.fromBuffer(readFileSync(url), { url }))
  const packed = readFileSync(join(folder, 'cii.sef.json.gz'))
  const stylesheetInternal = JSON.parse(gunzipSync(packed).toString())
  return (sourceText: string) => {
    schema.validate(XmlDocument.fromString(sourceText))
    const options = { stylesheetInternal, sourceText, destination: 'serialized' } as const
    const { principalResult } = SaxonJS.transform(options, 'sync')
    const broken = principalResult.matchAll(/<svrl:failed-assert[\s\S]*?\bid="([^"]+)"/g)
    return [...broken].map(([, id]) => id)
  }
}
