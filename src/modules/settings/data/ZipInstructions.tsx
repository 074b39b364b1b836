/*
 * Supplies a sentence without a paragraph of its own, so that callers can continue it with more
 * text.
 */
import { Link } from "@/components/ro-ru/link";
import { landFileSettings } from "@/lib/settings";

export const ZipInstructions = () => (
  <>
    Follow{" "}
    <Link href={landFileSettings.zipHelpUrl} rel="noopener" target="_blank">
      these
    </Link>{" "}
    instructions to create a zip file that you can upload on this page.
  </>
);
