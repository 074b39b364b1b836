import { cx } from "@emotion/css";
import { type CSSProperties, type FormEvent, useEffect, useRef, useState } from "react";
import { HelpTip } from "@/components/ro-ru/help-tip";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useDebouncedReport } from "@/hooks/useDebouncedReport";
import { searchStyles } from "./searchStyles";

interface SearchProps {
  /** Hears the text when typing pauses, and at once when it is cleared. */
  onChange: (text: string) => void;
  /** Hears the text on Enter. */
  onSubmit?: (text: string) => void;
  /** The text to start with. */
  value?: string;
  /**
   * How long typing pauses, in milliseconds. A list whose rows are pressed to choose them takes 0: it must
   * not offer what no longer fits.
   */
  pause?: number;
  placeholder?: string;
  /** Help that shows while the box is empty. */
  tooltip?: string;
  autofocus?: boolean;
  style?: CSSProperties;
  className?: string;
}

/** The search box of a list. */
export const Search = ({
  onChange,
  onSubmit,
  value = "",
  pause = 600,
  placeholder,
  tooltip,
  autofocus = false,
  style,
  className,
}: SearchProps) => {
  const [text, setText] = useState(value);
  const reportAfterPause = useDebouncedReport(onChange, pause);
  const input = useRef<HTMLInputElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first drawing alone counts
  useEffect(() => {
    if (autofocus) input.current?.focus();
  }, []);

  const change = (next: string) => {
    setText(next);
    reportAfterPause(next);
  };
  const clear = () => {
    change("");
    onChange("");
    input.current?.focus();
  };
  const submit = (event: FormEvent) => {
    event.preventDefault();
    onSubmit?.(text);
  };

  const { css } = kitStyleSheet;
  return (
    <form className={css(searchStyles.form)} onSubmit={submit}>
      <div className={cx(css(searchStyles.box), className)} style={style}>
        <button aria-label="Search" className={css(searchStyles.glyphButton)} type="submit">
          <img alt="" className={css(searchStyles.glyph)} src="/images/icons/search.svg" />
        </button>
        <input
          ref={input}
          aria-label={placeholder || "Search"}
          autoComplete="off"
          className={css(searchStyles.input)}
          enterKeyHint="search"
          onChange={(event) => change(event.target.value)}
          placeholder={placeholder}
          value={text}
        />
        {text && (
          <button className={css(searchStyles.glyphButton)} onClick={clear} type="button">
            <img
              alt="clear search"
              className={css(searchStyles.glyph)}
              src="/images/icons/circle_x_smoke.svg"
            />
          </button>
        )}
        {!text && tooltip && (
          <div className={css(searchStyles.help)}>
            <HelpTip message={tooltip} placement="bottom" />
          </div>
        )}
      </div>
    </form>
  );
};
