import type { ScanConsent } from '../../records/types/settings'

export type ScanProvider = 'infomaniak' | 'mistral' | 'openai' | 'anthropic'

type ScanProviderEntry = {
  id: ScanProvider
  /** Where the photos are read. */
  region: 'CH' | 'EU' | 'US'
  label: string
  requiresAccountId?: boolean
  /** The terms that the user confirms. */
  dpaUrl: string
}

export const DOC_SCAN_PROVIDERS: ScanProviderEntry[] = [
  {
    id: 'infomaniak',
    region: 'CH',
    label: 'Infomaniak (Schweiz)',
    requiresAccountId: true,
    dpaUrl: 'https://www.infomaniak.com/en/legal/confidentiality-policy',
  },
  {
    id: 'mistral',
    region: 'EU',
    label: 'Mistral AI (EU / Frankreich)',
    dpaUrl: 'https://legal.mistral.ai/terms/data-processing-addendum',
  },
  {
    id: 'openai',
    region: 'US',
    label: 'OpenAI (USA)',
    dpaUrl: 'https://openai.com/policies/data-processing-addendum/',
  },
  {
    id: 'anthropic',
    region: 'US',
    label: 'Anthropic (USA)',
    dpaUrl: 'https://www.anthropic.com/legal/data-processing-addendum',
  },
]

type ByProvider = { [Provider in ScanProvider]: string }

export const SCAN_API_HOSTS: ByProvider = {
  openai: 'https://api.openai.com',
  anthropic: 'https://api.anthropic.com',
  infomaniak: 'https://api.infomaniak.com',
  mistral: 'https://api.mistral.ai',
}

export const DEFAULT_SCAN_MODELS: ByProvider = {
  openai: 'gpt-4o',
  anthropic: 'claude-3-5-sonnet-latest',
  infomaniak: 'mistralai/Ministral-3-14B-Instruct-2512',
  mistral: 'mistral-small-latest',
}

const MISTRAL_DEFAULT_COUNTRIES = ['DE', 'AT', 'IT', 'BE', 'NL']

const findScanProvider = (id: unknown) => DOC_SCAN_PROVIDERS.find((entry) => entry.id === id)

export const normalizeScanProvider = (id: unknown): ScanProvider =>
  findScanProvider(id)?.id ?? 'openai'

export function defaultScanProviderForCountry(country: string | undefined): ScanProvider {
  const code = (country ?? '').trim().toUpperCase()
  return MISTRAL_DEFAULT_COUNTRIES.includes(code) ? 'mistral' : 'infomaniak'
}

/** The user has confirmed everything that the law asks for before a photo leaves the house. */
export function hasScanProviderConsent(
  id: string,
  consents: { [provider: string]: ScanConsent } | undefined,
) {
  const provider = findScanProvider(id)
  const consent = provider && consents?.[provider.id]
  if (!consent?.dpa || !consent.training || !consent.retention) return false
  return provider?.region !== 'US' || consent.transfer === true
}
