/*
 * Shows the page title with the count of listed activities, the buttons to log or assign work, and
 * the crop year picker. The buttons open the shared activity editor, so an ActivityEditorProvider
 * has to stand above. The count is optional because the error fallback draws this header without a
 * list.
 */
import { useActivityEditor } from "@/components/activity/list";
import { Button, DropdownButton } from "@/components/ro-ru/button";
import { Cluster, Header } from "@/components/ro-ru/page";
import { CropYearPicker } from "@/components/ro-ru/picker";
import { useConnectivityChange, usePermissions } from "@/hooks";
import { useViewType } from "@/hooks/useViewType";
import { formatCount } from "@/lib/format";

interface ActivityPageHeaderProps {
  /** How many activities are listed, where that is known. */
  count?: number;
}

const LogButtons = () => {
  const { open } = useActivityEditor();
  const isOffline = !useConnectivityChange();
  const isPhone = useViewType() === "mobile";
  const canAssign = usePermissions().canWrite("work_order_admin");
  // Both ways open the same editor; they differ in the isWorkOrder it starts with.
  const log = () => open({ defaults: { isWorkOrder: false } });
  const assign = () => open({ defaults: { isWorkOrder: true } });

  // On a phone the two ways share one button, with assigning as its option. Without the right to
  // assign there is nothing to fold away, and the plain button below serves phones too.
  if (isPhone && canAssign) {
    return (
      <DropdownButton
        buttonText="Log activity"
        disabled={isOffline}
        onClick={log}
        onSelect={assign}
        options={[{ text: "Assign work" }]}
      />
    );
  }
  return (
    <>
      {canAssign && (
        <Button color="primary" disabled={isOffline} onClick={assign}>
          Assign work
        </Button>
      )}
      <Button color="primary" disabled={isOffline} onClick={log}>
        Log activity
      </Button>
    </>
  );
};

/** The head of the list: its count, the ways to write down work, and the crop year. */
export const ActivityPageHeader = ({ count }: ActivityPageHeaderProps) => {
  // Tests for undefined, as a count of 0 is known and has to be shown.
  const description = count === undefined ? undefined : formatCount(count, "activity");
  return (
    <Header description={description} title="Activities">
      <Cluster space="0.5rem" style={{ flexWrap: "wrap" }}>
        <LogButtons />
        <CropYearPicker />
      </Cluster>
    </Header>
  );
};
