export { EquipmentChooser, type Machine, type MachineReference } from "./EquipmentChooser";
export { sortByName } from "./sortByName";
