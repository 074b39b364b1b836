export { DateRange } from "./DateRange";
export { DirectionIcon } from "./DirectionIcon";
export { InventoryTransaction } from "./InventoryTransaction";
export { LoadPlace } from "./LoadPlace";
export { LoadRow } from "./LoadRow";
export { StorageRecords } from "./StorageRecords";
