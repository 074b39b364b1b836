/**
 * A date travels as a moment in UTC. East of Greenwich the local midnight still belongs to the day
 * before, so there the day starts with UTC's midnight.
 */
export const atPickedDay = (date: Date | undefined) => {
  if (!date || Number.isNaN(date.getTime())) return date;
  const [year, month, day] = [date.getFullYear(), date.getMonth(), date.getDate()];
  return new Date(Math.max(new Date(year, month, day).getTime(), Date.UTC(year, month, day)));
};
