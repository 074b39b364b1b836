export { LongList } from "./LongList";
export { useLongList } from "./useLongList";
