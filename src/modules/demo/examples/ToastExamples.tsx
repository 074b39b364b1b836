import { Button } from "@/components/ro-ru/button";
import { Cluster } from "@/components/ro-ru/page";
import { useEventChannel } from "@/lib/channel";
import { Example } from "../gallery/Example";

const NoticeExample = () => {
  const toasts = useEventChannel("toast");
  return (
    <Cluster style={{ flexWrap: "wrap" }}>
      <Button onClick={() => toasts.fire("success", { message: "Field saved" })}>Success</Button>
      <Button onClick={() => toasts.fire("warn", { message: "No connection" })}>Warning</Button>
      <Button
        onClick={() =>
          toasts.fire("error", {
            message: "The contract could not be assigned to the marketed crop, please try again.",
          })
        }
      >
        Error
      </Button>
    </Cluster>
  );
};

export const ToastExamples = () => (
  <Example
    title="Notices"
    note="One at a time, for five seconds. Of several in a row the first and the last are shown."
  >
    <NoticeExample />
  </Example>
);
