/*
 * Renders a banner's message as Markdown, with props derived from its text and config.
 */
import Markdown from "react-markdown";
import type { Banner } from "./Banner";
import { useBannerMarkdownProps } from "./useBannerMarkdownProps";

export const BannerMarkdown = (banner: Pick<Banner, "config" | "message">) => (
  <Markdown {...useBannerMarkdownProps(banner)} />
);
