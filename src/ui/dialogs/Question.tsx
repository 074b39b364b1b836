import { type MouseEvent, useEffect, useEffectEvent } from "react";
import { ModalWindow } from "@/ui/modal/ModalWindow";
import { useAction } from "./useAction";

export interface QuestionData {
  title: string;
  message: string;
  /** What the buttons say; without `cancel` there is no second one. */
  confirm: string;
  cancel?: string;
  /** The answer does harm: its button is red. */
  warning: boolean;
  /**
   * What the confirm button starts. The question stays until that is done, and after a failure, so
   * that the user can try again.
   */
  action?: () => Promise<unknown>;
}

interface QuestionProps extends QuestionData {
  onConfirm: () => void;
  onCancel: () => void;
}

/** A message that waits for an answer. */
export const Question = ({
  title,
  message,
  confirm,
  cancel,
  warning,
  action,
  onConfirm,
  onCancel,
}: QuestionProps) => {
  const { failure, giveUp, isRunning, run } = useAction(async () => action?.(), onConfirm);
  const giveUpAndCancel = () => {
    giveUp();
    onCancel();
  };
  const act = ({ currentTarget }: MouseEvent) => {
    // The button is about to be disabled, and would lose the focus to the page beneath.
    currentTarget.closest<HTMLElement>("[role=dialog]")?.focus();
    run();
  };

  const cancelByKey = useEffectEvent(({ key }: KeyboardEvent) => {
    if (key === "Escape" && cancel) giveUpAndCancel();
  });
  useEffect(() => {
    const listener = (event: KeyboardEvent) => cancelByKey(event);
    document.addEventListener("keyup", listener);
    return () => document.removeEventListener("keyup", listener);
  }, []);

  return (
    <ModalWindow>
      <ModalWindow.title>
        <h2>{title}</h2>
      </ModalWindow.title>
      <ModalWindow.body>
        <p>{message}</p>
        {failure && <p role="alert">{failure}</p>}
      </ModalWindow.body>
      <ModalWindow.footer>
        {isRunning && <span role="status" aria-label="Loading" className="loading-spinner" />}
        {cancel && (
          <button type="button" className="btn btn-white js-cancel" onClick={giveUpAndCancel}>
            {cancel}
          </button>
        )}
        <button
          type="button"
          className={`btn ${warning ? "btn-red" : "btn-blue"} js-ok`}
          disabled={isRunning}
          onClick={action ? act : onConfirm}
        >
          {confirm}
        </button>
      </ModalWindow.footer>
    </ModalWindow>
  );
};
