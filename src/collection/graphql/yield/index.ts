export { UPLOAD_MACHINE_DATA } from "./mutations/uploadMachineData";
