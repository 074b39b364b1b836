import { useEffect, useEffectEvent } from "react";
import { useAsyncFn } from "@/hooks/useAsyncFn";
import { ModalWindow } from "@/ui/modal/ModalWindow";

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
  const [{ loading }, act] = useAsyncFn(async () => {
    await action?.();
    onConfirm();
  }, [action, onConfirm]);

  const cancelByKey = useEffectEvent(({ key }: KeyboardEvent) => {
    if (key === "Escape" && cancel) onCancel();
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
      </ModalWindow.body>
      <ModalWindow.footer>
        {cancel && (
          <button type="button" className="btn btn-white js-cancel" onClick={onCancel}>
            {cancel}
          </button>
        )}
        <button
          type="button"
          className={`btn ${warning ? "btn-red" : "btn-blue"} js-ok`}
          disabled={loading}
          onClick={action ? act : onConfirm}
        >
          {confirm}
        </button>
      </ModalWindow.footer>
    </ModalWindow>
  );
};
