export { BreadCrumbHeader, Header } from "@/components/ro-ru/header";
export { Cluster } from "./Cluster";
export { Container } from "./Container";
export { Content } from "./Content";
export { ContentMain } from "./ContentMain";
export { ContentSidebar } from "./ContentSidebar";
export { navStyles } from "./navStyles";
export { Pane } from "./Pane";
export { Stack } from "./Stack";
