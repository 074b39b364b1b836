/*
 * Sets links and contact elements side by side, without any state. The first example pairs a hash
 * address within the app with an outside one, the second shows contacts with and without a text of
 * their own.
 */
import {
  EmailLink,
  PrivacyLink,
  SalesPhoneLink,
  SupportEmailLink,
  SupportLink,
  SupportPhoneLink,
} from "@/components/ro-ru/contact";
import { Link } from "@/components/ro-ru/link";
import { Cluster } from "@/components/ro-ru/page";
import { Example } from "../gallery/Example";

/**
 * With noreferrer the new tab gets neither the referrer nor a handle on this window. mailtoFields
 * adds a subject to the second support email link.
 */
export const LinkExamples = () => (
  <>
    <Example title="Link" note="In the phone app an outside address opens in the app's browser.">
      <Cluster style={{ flexWrap: "wrap" }}>
        <Link href="#demo/kit?section=link">To another screen</Link>
        <Link href="https://example.com" target="_blank" rel="noreferrer">
          To another site
        </Link>
      </Cluster>
    </Example>
    <Example title="Contacts">
      <Cluster style={{ flexWrap: "wrap" }}>
        <SupportLink>Support site</SupportLink>
        <SupportEmailLink />
        <SupportEmailLink mailtoFields={{ subject: "Missing field" }}>Write to us</SupportEmailLink>
        <SupportPhoneLink />
        <SalesPhoneLink />
        <EmailLink />
        <PrivacyLink>Privacy policy</PrivacyLink>
      </Cluster>
    </Example>
  </>
);
