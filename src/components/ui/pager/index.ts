export { type PageProps, Pager } from "./Pager";
