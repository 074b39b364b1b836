import { type ReactNode, useEffect, useLayoutEffect, useRef } from "react";
import { keepInputInside } from "@/lib/dialog";
import { windowParts } from "./windowParts";

export interface ModalWindowProps {
  children?: ReactNode;
  /** An element that an older view has drawn; placed once, in place of children. */
  content?: Element;
  /** A press on the dimmed page beside the window. */
  onClose?: () => void;
  id?: string;
  className?: string;
  windowClass?: string;
}

const textField = 'form input:is([type="text"], :not([type]))';
const mark = "gz-modal-present";

/** Keeps the page from scrolling; another address ends that, as the page beneath is a new one. */
const useBodyMark = () =>
  useEffect(() => {
    const clear = () => document.body.classList.remove(mark);
    document.body.classList.add(mark);
    window.addEventListener("hashchange", clear);
    return () => {
      window.removeEventListener("hashchange", clear);
      clear();
    };
  }, []);

const WindowOverPage = ({
  children,
  content,
  onClose,
  id,
  className = "",
  windowClass = "",
}: ModalWindowProps) => {
  const frame = useRef<HTMLDivElement>(null);
  const holder = useRef<HTMLDivElement>(null);
  useBodyMark();

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first content is placed
  useLayoutEffect(() => {
    if (content) holder.current?.replaceChildren(content);
    if (!frame.current) return undefined;
    frame.current.ariaLabel = frame.current.querySelector("h1, h2, h3")?.textContent ?? null;
    const letGo = keepInputInside(frame.current);
    frame.current.querySelector<HTMLInputElement>(textField)?.focus();
    return letGo;
  }, []);

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the dialog has its own controls
    // biome-ignore lint/a11y/useKeyWithClickEvents: the same
    <div
      id={id}
      className={`js-modal-wrapper gz-modal-wrapper ${className}`}
      onClick={(event) => event.target === event.currentTarget && onClose?.()}
    >
      <div
        ref={frame}
        role="dialog"
        aria-modal
        style={{ outline: "none" }}
        tabIndex={-1}
        className={`gz-modal-window ${windowClass}`}
      >
        <div ref={holder} className="js-modal-content">
          {children}
        </div>
      </div>
    </div>
  );
};

/** The window of the older dialogs, over the dimmed page, and the blocks of its content. */
export const ModalWindow = Object.assign(WindowOverPage, windowParts);
