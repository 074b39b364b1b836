/*
 * Turns the status of a troubled connection into a sentence with a way out: a link to connect
 * again, an article on permissions, or the support address. The caller filters out null and "OK",
 * which would otherwise get the general error text.
 */
import { GraindelConnectButton } from "@/components/integrations";
import { SupportEmailLink, useContactInfo } from "@/components/ro-ru/contact";
import { Link } from "@/components/ro-ru/link";
import { useWindow } from "@/hooks";
import { getConnectUrl } from "./getConnectUrl";
import type { Integration } from "./Integration";

const ReconnectLink = ({ id }: Pick<Integration, "id">) => {
  const { location } = useWindow();
  // The id "graindel" has a button component of its own for connecting; other ids go to the
  // address that getConnectUrl builds.
  if (id !== "graindel") return <Link href={getConnectUrl(id, location)}>click here</Link>;
  return (
    <GraindelConnectButton link source="Integrations">
      click here
    </GraindelConnectButton>
  );
};

const SupportArticle = () => {
  const { supportUrl } = useContactInfo();
  // The path has no leading slash, so it resolves against the last slash in the path of
  // supportUrl. A base that isn't an absolute URL makes the constructor throw.
  const { href } = new URL("hc/en-us/articles/machine-data-partner-permissions", supportUrl);
  return (
    <Link href={href} rel="noopener" target="_blank">
      this support article
    </Link>
  );
};

/** What is wrong with a connection, and what helps. */
export const IntegrationStatus = ({ id, status }: Pick<Integration, "id" | "status">) => {
  if (status === "UNAUTHENTICATED") {
    return (
      <span>
        Your connection has been disrupted. Please <ReconnectLink id={id} /> to reconnect.
      </span>
    );
  }
  if (status === "MISSING_PERMISSION") {
    return (
      <span>
        A permission error occurred. Please ensure Graindel Zuvu is configured with the correct
        permissions in your provider account. Reference <SupportArticle /> for more information.
      </span>
    );
  }
  // Any other status ends here, including an unknown one that came in through the address.
  return (
    <span>
      An error occurred with your connection. Please contact <SupportEmailLink color="white" /> for
      further assistance.
    </span>
  );
};
