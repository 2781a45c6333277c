/** Without the fields that hold nothing, so that they are not stored either. */
export const filledFields = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value)) as Partial<Fields>
