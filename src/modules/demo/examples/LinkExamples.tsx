import {
  PrivacyLink,
  SalesPhoneLink,
  SupportEmailLink,
  SupportLink,
  SupportPhoneLink,
} from "@/components/ro-ru/contact";
import { Link } from "@/components/ro-ru/link";
import { Stack } from "@/components/ro-ru/page";
import { Example } from "../gallery/Example";

export const LinkExamples = () => (
  <>
    <Example title="Link" note="In the phone app an outside address opens in the app's browser.">
      <Stack>
        <Link href="#demo?section=link">To another screen</Link>
        <Link href="https://example.com" target="_blank" rel="noreferrer">
          To another site
        </Link>
      </Stack>
    </Example>
    <Example title="Contacts">
      <Stack>
        <SupportLink>Support site</SupportLink>
        <SupportEmailLink />
        <SupportEmailLink mailtoFields={{ subject: "Missing field" }}>Write to us</SupportEmailLink>
        <SupportPhoneLink />
        <SalesPhoneLink />
        <PrivacyLink>Privacy policy</PrivacyLink>
      </Stack>
    </Example>
  </>
);
