import { showAtOnce } from "@/collection/graphql/showAtOnce";
import { Toggle } from "@/components/marketing";
import { usePermissions } from "@/hooks";
import { inOrder } from "@/lib/saving";

export interface IncludeToggleProps {
  contract: { __typename?: string; id: number; enabled: boolean };
  /** Changes what is given of a contract, and asks for the named queries again. */
  edit: (
    contract: { id: number; enabled: boolean },
    options: { refetchQueries: string[] },
  ) => Promise<unknown>;
}

/** What counts a contract in: the tables' totals, and the crop's position. */
const refetchQueries = ["FuturesContracts", "OptionsContracts", "MarketedCrop"];

/** Whether a contract counts towards its crop's position. After a refusal the switch goes back. */
export const IncludeToggle = ({ contract, edit }: IncludeToggleProps) => {
  const { __typename, enabled, id } = contract;
  const { canWrite } = usePermissions();
  const change = (next: boolean) =>
    showAtOnce({ __typename, id }, { enabled: next }, () =>
      inOrder(`${__typename} ${id}`, () => edit({ enabled: next, id }, { refetchQueries })),
    ).catch(() => {
      // The user was told.
    });
  return (
    <Toggle
      aria-label="Include"
      checked={enabled}
      disabled={!canWrite("contracts")}
      onChange={({ target }) => change(target.checked)}
    />
  );
};
