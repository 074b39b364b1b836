import { Button } from "@/components/ro-ru/button";
import { usePermissions } from "@/hooks";

/** Leads to the form of a new agreement, for those who may store one. */
export const CreateAgreementButton = () =>
  usePermissions().canWrite("agreements") && (
    <Button color="primary" href="#land_costs/add">
      Add agreement
    </Button>
  );
