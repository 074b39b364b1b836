export { DirectionIcon } from "./DirectionIcon";
export { InventoryTransaction } from "./InventoryTransaction";
export { LoadRow } from "./LoadRow";
export { StorageRecords } from "./StorageRecords";
