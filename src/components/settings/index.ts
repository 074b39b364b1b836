export { SelectionList } from "./SelectionList";
export * from "./styleBlocks";
export { Link, PlaceholderText, SectionContainer, styles } from "./styles";
