export { ConnectToGraindelCard } from "./ConnectToGraindelCard";
export { GraindelConnectButton } from "./GraindelConnectButton";
