export {
  deleteImplement,
  implementRequests,
  useImplementMutations,
} from "./lib/implementRequests";
export {
  deleteMaintenanceRecord,
  maintenanceRecordRequests,
  useMaintenanceRecordMutations,
} from "./lib/maintenanceRecordRequests";
export { deleteTractor, tractorRequests, useTractorMutations } from "./lib/tractorRequests";
export { getAllEquipment } from "./queries/getAllEquipment";
export { getAllMaintenanceRecords } from "./queries/getAllMaintenanceRecords";
export { getImplementById } from "./queries/getImplementById";
export { getImplementTypes } from "./queries/getImplementTypes";
export { getTractorById } from "./queries/getTractorById";
