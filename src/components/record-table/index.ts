export { RecordTable } from "./RecordTable";
