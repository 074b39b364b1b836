import { isBanner, PrimaryBannerMessage } from "@/components/banners";
import { BaseElement, type BaseElementProps } from "@/components/ra-di";
import { ErrorBoundary } from "@/components/ro-ru/feedback";
import { WarningBanner } from "@/components/warning-banner";
import { useReleaseFeature, useWindow } from "@/hooks";
import { isNative } from "@/mobile";
import { DisabledCookiesMessage } from "./DisabledCookiesMessage";

/** What keeps visitors from signing in just now: maintenance, or a browser that refuses cookies. */
const useNotice = () => {
  const maintenance = useReleaseFeature("maintenance-mode");
  const { cookieEnabled } = useWindow().navigator;
  if (isBanner(maintenance)) return <PrimaryBannerMessage {...maintenance} />;
  if (!cookieEnabled && !isNative()) return <DisabledCookiesMessage />;
  return null;
};

/** The notice above a form, if there is any. One that can't be drawn must not take the form along. */
export const AuthFormBanner = (spacing: BaseElementProps) => {
  const notice = useNotice();
  if (!notice) return null;
  return (
    <ErrorBoundary fallback={null}>
      <BaseElement {...spacing}>
        <WarningBanner message={notice} />
      </BaseElement>
    </ErrorBoundary>
  );
};
