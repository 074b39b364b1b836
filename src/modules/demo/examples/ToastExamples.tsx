/*
 * Sends notices through the app's channel when a button is pressed. One example shows the kinds of
 * notice, the other keeps the function that notify returns and calls it to take the notice back.
 */
import { useRef } from "react";
import { Button } from "@/components/ro-ru/button";
import { Cluster } from "@/components/ro-ru/page";
import { notify } from "@/lib/channel";
import { Example } from "../gallery/Example";

const longMessage = "The contract could not be assigned to the marketed crop, please try again.";

const NoticeExample = () => (
  <Cluster style={{ flexWrap: "wrap" }}>
    <Button onClick={() => notify("Field saved", "success")}>Success</Button>
    <Button onClick={() => notify("No connection")}>Warning</Button>
    <Button onClick={() => notify(longMessage, "error")}>Error</Button>
  </Cluster>
);

const SecondTryExample = () => {
  // Starts as a function that does nothing, so Second try can be pressed first. A ref is enough,
  // as nothing drawn depends on it. Pressing First try again overwrites it, so only the latest
  // notice can be taken back.
  const takeBack = useRef(() => {});
  const fail = () => {
    takeBack.current = notify("Not saved, please try again");
  };
  return (
    <Cluster style={{ flexWrap: "wrap" }}>
      <Button onClick={fail}>First try</Button>
      <Button onClick={() => takeBack.current()}>Second try</Button>
    </Cluster>
  );
};

export const ToastExamples = () => (
  <>
    <Example
      title="Notices"
      note="One at a time, for five seconds. Of several in a row the first and the last are shown."
    >
      <NoticeExample />
    </Example>
    <Example
      title="Taken back"
      note="A failure that is no longer true. The data client does so for each of its requests."
    >
      <SecondTryExample />
    </Example>
  </>
);
