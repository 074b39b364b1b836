/** Tells a changed record from a new one: a form may hold an empty id. */
export const isStored = <Update extends { id: number }>(input: object | Update): input is Update =>
  "id" in input && Boolean(input.id);
