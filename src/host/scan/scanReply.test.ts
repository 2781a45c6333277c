import { expect, test } from 'vitest'
import { parseRegistrationReply, parseVinReply } from './parseScanReply'

const chat = (content: unknown, more: object = {}, finish = 'stop') => ({
  model: 'pixtral/12b',
  usage: { completion_tokens: 12.7 },
  choices: [{ finish_reason: finish, message: { content, ...more } }],
})

const CAR = '{"marke": "Audi", "farbe": " N/A ", "modell": "***"}'

test.each([
  ['raw', CAR],
  ['fence', `Here it is:\n\`\`\`json\n${CAR}\n\`\`\`\nAnything else?`],
  ['balanced', `The car {see photo} is ${CAR}, I think.`],
  ['balanced', `{"note": "no {brace} \\" counts"} then ${CAR}`],
])('finds the fields in an answer of the kind %s', (jsonSource, content) => {
  const { fields, diagnostic } = parseRegistrationReply('mistral', chat(content))
  expect(fields).toMatchObject({ marke: 'Audi', farbe: null, modell: null, versicherung: null })
  expect(diagnostic).toMatchObject({
    outcome: 'ok',
    jsonSource,
    modelEcho: 'pixtral/12b',
    completionTokens: 12,
    finishReason: 'stop',
  })
})

test('of two objects that fit equally well the first counts', () => {
  const { fields } = parseVinReply('openai', chat('a {"vin": "1"} b {"vin": "2"}'))
  expect(fields.vin).toBe('1')
})

test('reads the parts of the other provider and the thoughts of models that give nothing else', () => {
  const parts = [{ type: 'image' }, { type: 'text', text: '{"vin":' }, { type: 'text', text: '7}' }]
  const answer = { content: parts, stop_reason: 'end_turn', usage: { output_tokens: 3 } }
  const { fields, diagnostic } = parseVinReply('anthropic', answer)
  expect(fields.vin).toBe('7')
  expect(diagnostic).toMatchObject({ contentShape: 'parts', completionTokens: 3 })
  const thinking = parseVinReply('mistral', chat('', { reasoning_content: '{"vin": "8"}' }))
  expect(thinking.fields.vin).toBe('8')
  expect(thinking.diagnostic.contentShape).toBe('reasoning_only')
})

test.each([
  ['no_content', true, chat(null, {}, 'content_filter')],
  ['no_content', false, null],
  ['no_content', false, [{ choices: [] }]],
  ['not_json', true, chat("I'm sorry, I can’t read personal documents.")],
  ['not_json', false, chat('The personality of this car is impersonal.')],
  ['not_json', false, chat('x'.repeat(20_000) + CAR)],
  ['truncated', false, chat('{"marke": "Au', {}, 'length')],
  ['empty', false, chat('{"marke": null, "farbe": {}}')],
])('tells an answer that is %s (refused: %s)', (outcome, refusalLike, answer) => {
  const { fields, diagnostic } = parseRegistrationReply('openai', answer)
  expect(diagnostic).toMatchObject({ outcome, refusalLike })
  expect(Object.values(fields)).toEqual(Array(7).fill(null))
})

test('a hostile answer does not hold up the page', () => {
  const started = performance.now()
  parseVinReply('openai', chat(`{"${'\\"'.repeat(10_000)}`))
  parseVinReply('openai', chat(`\`\`\`${'a'.repeat(20_000)}`))
  parseVinReply('openai', chat('{'.repeat(20_000)))
  expect(performance.now() - started).toBeLessThan(5_000)
})
