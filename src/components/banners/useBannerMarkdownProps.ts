import type { Options } from "react-markdown";
import remarkDirective from "remark-directive";
import { isSafeAddress } from "@/lib/isSafeAddress";
import type { Banner } from "./Banner";
import { BannerLink } from "./BannerLink";
import { writeTimes } from "./writeTimes";

const schemes = ["http:", "https:", "mailto:", "tel:"];

/** Otherwise a tag at a line's start would take the text up to its end along. Goes first. */
function readTagsAsText(this: { data: () => object }) {
  Object.assign(this.data(), { micromarkExtensions: [{ disable: { null: ["htmlFlow"] } }] });
}

/** How a banner's message is drawn: plain sentences with emphasis, links and times. */
export const useBannerMarkdownProps = ({
  config,
  message,
}: Pick<Banner, "config" | "message">): Options => ({
  allowedElements: ["a", "em", "p", "strong"],
  children: message,
  components: { a: BannerLink },
  remarkPlugins: [readTagsAsText, remarkDirective, writeTimes(config ?? {})],
  skipHtml: true,
  urlTransform: (address) => (isSafeAddress(address, schemes) ? address : ""),
});
