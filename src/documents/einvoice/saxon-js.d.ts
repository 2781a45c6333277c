/**
 * Types the synchronous `transform` call of `saxon-js`, with its result as text.
 */
declare module 'saxon-js' {
  type Options = { stylesheetInternal: object; sourceText: string; destination: 'serialized' }
  const SaxonJS: { transform(options: Options, mode: 'sync'): { principalResult: string } }
  export default SaxonJS
}
