/*
 * Gathers user, farm, partner feature and integrations from their hooks, waits until all are
 * there, then has `describeIdentity` build the traits and passes them on. The two services are
 * awaited separately, so a slow one doesn't hold up the other.
 */
import { useEffect } from "react";
import { useAuth } from "@/context/auth";
import { useCurrentEnterprise } from "@/hooks/useCurrentEnterprise";
import { useEnterpriseFeature } from "@/hooks/useEnterpriseFeature";
import { useIntegrations } from "@/hooks/useIntegrations";
import { isPendoReady, isReady } from "@/lib/metrics";
import { settings } from "@/lib/settings";
import { describeIdentity } from "./describeIdentity";

/** Tells analytics and in-app guidance who uses the program, once all about it is known. */
export const useAnalyticsSetup = (): void => {
  const { currentUser: user } = useAuth();
  const { currentEnterprise: enterprise } = useCurrentEnterprise();
  const isPartner = useEnterpriseFeature("zenthra_plus");
  const { integrations, loading } = useIntegrations();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the integrations alone is no news
  useEffect(() => {
    // An `isPartner` of false is an answer and goes on; only undefined counts as not yet known.
    // Once past this check, a changed user or farm record sends everything again with the new
    // values.
    if (!enterprise || !user || isPartner === undefined || loading) return;
    const { userTraits, groupTraits, visitor, account } = describeIdentity({
      user,
      enterprise,
      isPartner,
      integrations,
    });
    const version = settings.clientVersion ?? "dev";

    void isReady().then(({ segment }) => {
      segment.identify(user.id, userTraits, { context: { app: { version } } });
      segment.group(enterprise.id, groupTraits);
    });
    void isPendoReady().then((pendo) => pendo.initialize({ visitor, account }));
  }, [enterprise, user, isPartner, loading]);
};
