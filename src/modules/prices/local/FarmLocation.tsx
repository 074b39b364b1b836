import { BlankSlate } from "@/components/ro-ru/display";
import { Link } from "@/components/ro-ru/link";
import { ZipCodeInput } from "@/components/ro-ru/picker";
import { addressOf } from "@/lib/addressOf";

/** Asks where the farm is, as nobody can tell before what is paid around it. */
export const FarmLocation = () => (
  <BlankSlate title="Where is your farm located?">
    <p>
      Graindel Zuvu uses your postal code to calculate average basis and county yield averages for
      your crops. You can always change this later in your{" "}
      <Link href={addressOf.settings("zuvu")}>Zuvu settings</Link>.
    </p>
    <ZipCodeInput icon="marketingPrices" />
  </BlankSlate>
);
