import { type WriteActivityStarter, withWriteActivityWorkflow } from "@/components/activity";
import { Button } from "@/components/ro-ru/button";
import { Example } from "../gallery/Example";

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

export const ActivityExamples = () => (
  <Example title="withWriteActivityWorkflow">
    <NewWork />
  </Example>
);
