export { implementRequests, useImplementMutations } from "./hooks/useImplementMutations";
export {
  maintenanceRecordRequests,
  useMaintenanceRecordMutations,
} from "./hooks/useMaintenanceRecordMutations";
export { tractorRequests, useTractorMutations } from "./hooks/useTractorMutations";
export { getAllEquipment } from "./queries/getAllEquipment";
export { getAllMaintenanceRecords } from "./queries/getAllMaintenanceRecords";
export { getImplementById } from "./queries/getImplementById";
export { getImplementTypes } from "./queries/getImplementTypes";
export { getTractorById } from "./queries/getTractorById";
