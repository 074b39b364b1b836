import { once } from "lodash-es";
import { createRoot } from "react-dom/client";
import { fragmentRouter } from "@/lib/fragment-router";
import { Question, type QuestionData } from "./Question";

/**
 * Asks above everything else. Resolves on the confirm button, rejects on the cancel button. It also
 * rejects when the user leaves the page that the question is about, which ends it.
 */
export const ask = (question: QuestionData): Promise<void> =>
  new Promise((resolve, reject) => {
    const place = document.createElement("div");
    const root = createRoot(place);
    const end = once((settle: () => void) => {
      stay();
      root.unmount();
      place.remove();
      settle();
    });
    const cancel = () => end(() => reject());
    const stay = fragmentRouter.onLeave(cancel);
    document.body.append(place);
    root.render(<Question {...question} onConfirm={() => end(resolve)} onCancel={cancel} />);
  });
