export { SelectionList } from "./SelectionList";
export * from "./styleBlocks";
export { PlaceholderText, SectionContainer, styles } from "./styles";
