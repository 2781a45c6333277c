/*
 * Builds the app in memory and prints, for the modules of the chunk named "first" whose id
 * contains a word from the command line, which modules of that same chunk import them.
 */
import { build } from 'vite'
const info=new Map(); let first=new Set()
await build({ logLevel: 'error', build: { write: false, minify: false }, plugins: [{ name: 'x', generateBundle(_, b) { for (const c of Object.values(b)) if (c.type === 'chunk' && c.name === 'first') first=new Set(Object.keys(c.modules)); for (const id of this.getModuleIds()) info.set(id, this.getModuleInfo(id)?.importers ?? []) } }] })
const s=x=>x.replace(process.cwd()+'/','').replace('node_modules/','')
for (const w of process.argv.slice(2)) for (const id of first) if (id.includes(w)) console.log(s(id),'<-',info.get(id).filter(i=>first.has(i)).map(s).join(', '))
