import { createRoot } from "react-dom/client";
import { Question, type QuestionData } from "./Question";

/** Asks above everything else. Resolves on the confirm button, rejects on the cancel button. */
export const ask = (question: QuestionData): Promise<void> =>
  new Promise((resolve, reject) => {
    const place = document.createElement("div");
    const root = createRoot(place);
    const endWith = (settle: () => void) => () => {
      root.unmount();
      place.remove();
      settle();
    };
    document.body.append(place);
    root.render(
      <Question {...question} onConfirm={endWith(resolve)} onCancel={endWith(() => reject())} />,
    );
  });
