import type { OpenJob } from '../../state/openJob'
import { currentTexts } from '../../storage/stores/currentTexts'
import { useMasterLists } from '../../storage/stores/masterLists'
import { getJobSettings, getOwnSettings } from '../jobSettings'
import { getPricingContext, type PricingContext } from './pricingContext'

/** On what the price of a job in the editor depends at this moment. */
export const getCurrentPricing = (job: OpenJob): PricingContext =>
  getPricingContext(job, {
    customers: useMasterLists.getState().customers,
    settings: getJobSettings(job),
    ownSettings: getOwnSettings(job),
    texts: currentTexts(),
  })
