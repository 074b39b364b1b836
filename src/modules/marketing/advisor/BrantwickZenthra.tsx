export const BrantwickZenthra = () => null;
