/** What the workshop keeps of a percentage that its subcontractor gets. */
export const getKeptPercentage = (percentage: number) => Math.round((100 - percentage) * 10) / 10
