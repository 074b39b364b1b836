/*
 * Shows one kind of agreement in a collapsible pane, with a table that starts short and can be
 * extended. Each pane remembers for itself whether it is extended, but the ticks are shared.
 */
import { capitalize } from "lodash-es";
import type { ComponentProps } from "react";
import { Button } from "@/components/ro-ru/button";
import { Pane } from "@/components/ro-ru/page";
import { useBoolean } from "@/hooks";
import { formatCount } from "@/lib/format";
import { AgreementTable } from "./AgreementTable";

const LIMIT = 5;

interface GroupedAgreementsProps extends ComponentProps<typeof AgreementTable> {
  groupName: string;
}

/** The agreements of one kind: the first of them, and all on demand. */
export const GroupedAgreements = ({ agreements, groupName, selection }: GroupedAgreementsProps) => {
  const [isWhole, { toggle }] = useBoolean();
  // Eight agreements leave 3 beyond the limit, whether or not they are shown just now. With five
  // or fewer this is zero or negative, and the button is left out.
  const hidden = agreements.length - LIMIT;
  return (
    <Pane
      collapsible
      subtitle={formatCount(agreements.length, "agreement")}
      title={capitalize(groupName)}
    >
      <AgreementTable
        agreements={isWhole ? agreements : agreements.slice(0, LIMIT)}
        selection={selection}
      />
      {hidden > 0 && (
        <Button color="primary" link onClick={toggle}>
          {isWhole ? "Hide" : "Show"} {hidden} more...
        </Button>
      )}
    </Pane>
  );
};
