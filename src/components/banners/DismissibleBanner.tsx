/*
 * Waits until the stored settings are read, then draws the first candidate whose dismissKey holds
 * nothing truthy there.
 */
import { useAuth } from "@/context/auth";
import { useAsync, useLegacyModel } from "@/hooks";
import { Config } from "@/model/config";
import type { Banner } from "./Banner";
import { BannerStrip } from "./BannerStrip";

/** The first banner that the user has not closed. Which those are, the server remembers. */
export const DismissibleBanner = ({ candidates }: { candidates: Banner[] }) => {
  const { currentUser } = useAuth();
  const { loading } = useAsync(async () => currentUser && Config.read(), []);
  useLegacyModel(Config);
  if (loading) return null;

  // A candidate without a dismissKey passes at once, so it hides those behind it in the list.
  const banner = candidates.find(({ dismissKey }) => !dismissKey || !Config.get(dismissKey));
  if (!banner) return null;
  const { dismissKey } = banner;
  const close = () => {
    // Config is observed through useLegacyModel, so set lets the next candidate move up.
    if (dismissKey) Config.set(dismissKey, true).save();
  };
  return <BannerStrip banner={banner} onClose={dismissKey ? close : undefined} />;
};
