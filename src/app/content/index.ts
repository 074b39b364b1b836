export { ContentContainer } from "./ContentContainer";
