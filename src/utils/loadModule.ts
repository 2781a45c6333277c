const MODULE_ADDRESS = /https?:\/\/[^\s?]+/

/**
 * Browsers remember that a module could not be loaded, and never ask for it again. Under another
 * address they do.
 */
export async function loadModule<Module>(load: () => Promise<Module>): Promise<Module> {
  try {
    return await load()
  } catch (failure) {
    const [address] = MODULE_ADDRESS.exec(String(failure)) ?? []
    if (!address) throw failure
    return import(/* @vite-ignore */ `${address}?${Date.now()}`)
  }
}
