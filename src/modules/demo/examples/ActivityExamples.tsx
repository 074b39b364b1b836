/*
 * Gallery examples for starting an activity and for choosing equipment. The two buttons start the
 * same workflow and differ only in whether it is for a work order.
 */
import { useState } from "react";
import { type WriteActivityStarter, withWriteActivityWorkflow } from "@/components/activity";
import { EquipmentChooser, type MachineReference } from "@/components/equipment";
import { Button } from "@/components/ro-ru/button";
import { Example } from "../gallery/Example";

/**
 * Wrapped once, when the module loads. Wrapping during a render would make a new component type
 * each time, and React would mount it afresh and lose its state.
 */
const NewWork = withWriteActivityWorkflow(({ startWorkflow }: WriteActivityStarter) => (
  <>
    <Button color="primary" onClick={() => startWorkflow({ isWorkOrder: false })}>
      Log activity
    </Button>{" "}
    <Button color="primary" hollow onClick={() => startWorkflow({ isWorkOrder: true })}>
      Assign work
    </Button>
  </>
));

const EquipmentExample = () => {
  const [machines, setMachines] = useState<readonly MachineReference[]>([]);
  return <EquipmentChooser multiple onChange={setMachines} value={machines} />;
};

export const ActivityExamples = () => (
  <>
    <Example title="withWriteActivityWorkflow">
      <NewWork />
    </Example>
    <Example title="Equipment">
      <EquipmentExample />
    </Example>
  </>
);
