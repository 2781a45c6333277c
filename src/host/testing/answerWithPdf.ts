/** What the service for PDFs answers, in place of `fetch`. */
export const answerWithPdf = async () =>
  new Response('%PDF', { headers: { 'Content-Type': 'application/pdf' } })
