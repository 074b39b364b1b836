import { lazy, Suspense } from "react";
import type { Banner } from "./Banner";

const BannerMarkdown = lazy(async () => {
  const { BannerMarkdown } = await import("./BannerMarkdown");
  return { default: BannerMarkdown };
});

/** Without any sign of Markdown. Such a text shows at once, and without a connection. */
const isPlain = (message: string) => /^[A-Z][A-Za-z0-9 ,.]*$/.test(message);

type PrimaryBannerMessageProps = Pick<Banner, "id" | "message" | "config" | "bannerRouteId">;

/** The text of a banner. The Markdown reader loads with the first one that needs it. */
export const PrimaryBannerMessage = ({
  id,
  message,
  config,
  bannerRouteId,
}: PrimaryBannerMessageProps) => {
  if (!id) return null;
  return (
    <div style={bannerRouteId ? { cursor: "pointer" } : undefined}>
      {isPlain(message) ? (
        <p>{message}</p>
      ) : (
        <Suspense fallback={null}>
          <BannerMarkdown message={message} config={config} />
        </Suspense>
      )}
    </div>
  );
};
