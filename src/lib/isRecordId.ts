const LARGEST = 2 ** 31 - 1;

/** Whether a record could have this id. An address may say anything, and the server reads no others. */
export const isRecordId = (id: number): boolean => Number.isInteger(id) && id > 0 && id <= LARGEST;
