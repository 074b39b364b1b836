import { cx } from "@emotion/css";
import { type ReactNode, useEffect, useRef, useState } from "react";
import { kitStyleSheet, type StyleRule } from "@/components/ro-ru/styles/kitStyleSheet";
import { tableStyles } from "./tableStyles";

interface TableProps {
  children?: ReactNode;
  className?: string;
  style?: StyleRule;
}

/** What is reached by key can be scrolled by key, which not every browser sees to by itself. */
const reachedByKey = { "aria-label": "Table", role: "region", tabIndex: 0 };

/** A table of the full width, which scrolls sideways when it is wider. */
export const Table = ({ children, className, style }: TableProps) => {
  const { css } = kitStyleSheet;
  const scroller = useRef<HTMLDivElement>(null);
  const [isWider, setWider] = useState(false);

  useEffect(() => {
    const box = scroller.current;
    if (!box?.firstElementChild || !("ResizeObserver" in window)) return;
    const observer = new ResizeObserver(() => setWider(box.scrollWidth > box.clientWidth + 1));
    observer.observe(box);
    observer.observe(box.firstElementChild);
    return () => observer.disconnect();
  }, []);

  return (
    <div ref={scroller} className={css(tableStyles.scroller)} {...(isWider && reachedByKey)}>
      <table className={cx(css(tableStyles.table, style), className)}>{children}</table>
    </div>
  );
};
