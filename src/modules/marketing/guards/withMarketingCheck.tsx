/*
 * The wrapper asks for the permission whenever it renders. Without it the page is not mounted at
 * all, and a notice takes its place.
 */
import { type ComponentType, useEffect } from "react";
import { RestrictedAccessBlankslate } from "@/components/ro-ru/feedback";
import { Container } from "@/components/ro-ru/page";
import { usePermissions } from "@/hooks";
import { AppInstance as App } from "@/layout/display";

const Restricted = () => {
  // An effect, so that the title is set on mounting and not during rendering.
  useEffect(() => App.setTitle("Restricted"), []);
  return (
    <Container>
      <RestrictedAccessBlankslate />
    </Container>
  );
};

/** Keeps a page for people who may read marketing. */
export const withMarketingCheck = <Props extends object>(Page: ComponentType<Props>) => {
  const Checked = (props: Props) =>
    usePermissions().canRead("marketing") ? <Page {...props} /> : <Restricted />;
  return Checked;
};
