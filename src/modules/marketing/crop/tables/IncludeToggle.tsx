import { showAtOnce } from "@/collection/graphql/showAtOnce";
import { Toggle } from "@/components/marketing";
import { usePermissions } from "@/hooks";
import { inOrder } from "@/lib/saving";

export interface IncludeToggleProps {
  contract: { __typename?: string; id: number; enabled: boolean };
  /** Changes what is given of a contract. */
  edit: (contract: { id: number; enabled: boolean }) => Promise<unknown>;
}

/** Whether a contract counts towards its crop's position. After a refusal the switch goes back. */
export const IncludeToggle = ({ contract, edit }: IncludeToggleProps) => {
  const { __typename, enabled, id } = contract;
  const { canWrite } = usePermissions();
  const change = (next: boolean) =>
    showAtOnce({ __typename, id }, { enabled: next }, () =>
      inOrder(`${__typename} ${id}`, () => edit({ enabled: next, id })),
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
