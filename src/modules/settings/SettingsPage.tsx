/*
 * Draws the frame that the settings tabs share, with the content that `tabs` holds for the active
 * route. The entry's right decides between that content and the notice of restricted access.
 * Suspense surrounds only this lower part, so a tab whose code is still loading doesn't take the
 * header and navigation away.
 */
import { Suspense } from "react";
import { LoadingWrapper, RestrictedAccessBlankslate } from "@/components/ro-ru/feedback";
import { Container, Header } from "@/components/ro-ru/page";
import { usePermissions } from "@/hooks";
import { SettingsNav } from "./SettingsNav";
import { type TabId, type TabProps, tabs } from "./tabs";

interface SettingsPageProps extends TabProps {
  activeRoute: TabId;
}

/** One tab of the settings, below the list of all. */
export const SettingsPage = ({ activeRoute, subroute }: SettingsPageProps) => {
  const { hasPermission } = usePermissions();
  const { Content, right } = tabs[activeRoute];
  // A tab without a right is open to whoever gets here. Otherwise the pair is split: its second
  // part is asked for as a list of one.
  const isAllowed = !right || hasPermission(right[0], [right[1]]);
  return (
    <Container>
      <Header noBorder title="Settings" />
      <SettingsNav activeTab={activeRoute} />
      <Suspense fallback={<LoadingWrapper />}>
        {isAllowed ? <Content subroute={subroute} /> : <RestrictedAccessBlankslate />}
      </Suspense>
    </Container>
  );
};
