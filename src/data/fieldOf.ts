/** Gives a slice's selectors of single fields: `const field = fieldOf<StateWithVideo>(NAMESPACE)`. */
export const fieldOf =
  <Root extends object>(namespace: keyof Root) =>
  <Field extends keyof Root[keyof Root]>(name: Field) =>
  (state: Root) =>
    state[namespace][name]
