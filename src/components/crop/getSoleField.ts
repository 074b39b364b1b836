/** The only field of a list; false for none and for several. */
export const getSoleField = <Field>(fields: readonly Field[]): Field | false =>
  fields.length === 1 ? fields[0] : false;
