import { ModalWindow } from "@/ui/modal/ModalWindow";

export interface QuestionData {
  title: string;
  message: string;
  /** What the buttons say; without `cancel` there is no second one. */
  confirm: string;
  cancel?: string;
  /** The answer does harm: its button is red. */
  warning: boolean;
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
  onConfirm,
  onCancel,
}: QuestionProps) => (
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
        onClick={onConfirm}
      >
        {confirm}
      </button>
    </ModalWindow.footer>
  </ModalWindow>
);
