import { cx } from "@emotion/css";
import {
  type ComponentPropsWithoutRef,
  type ReactNode,
  type RefObject,
  useEffect,
  useId,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from "react";
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useFormDemand } from "./FormDemand";
import { FormGroupError } from "./FormGroupError";
import { FormGroupHeader, type FormGroupHeaderProps } from "./FormGroupHeader";
import { type GridProps, splitGridProps } from "./gridProps";
import { REFUSED } from "./markRefused";
import { FormGroupContext } from "./useFormGroupContext";

const controls = "input:not([type=hidden]), select, textarea";

type Control = HTMLInputElement | HTMLSelectElement | HTMLTextAreaElement;

/**
 * Binds a row's label to the first control without one, where the screen named none: a click on it
 * focuses the control, and the control has a name for screen readers.
 */
const useLabelBinding = (row: RefObject<HTMLElement | null>) => {
  const id = useId();

  useLayoutEffect(() => {
    const labels = [...(row.current?.querySelectorAll("label") ?? [])];
    const label = labels.find(({ control }) => !control);
    if (!label) return;
    const candidates = [...(row.current?.querySelectorAll<Control>(controls) ?? [])];
    const control = candidates.find(({ labels }) => !labels?.length);
    if (!control) return;
    control.id ||= id;
    label.htmlFor = control.id;
  });
};

/** Why the server has refused the row's value, until that is changed. */
const useRefusedValue = (row: RefObject<HTMLElement | null>) => {
  const [reason, setReason] = useState<string>();
  useEffect(() => {
    const element = row.current;
    if (!element) return;
    const mark = (event: Event) => {
      // Rows may stand in rows.
      event.stopPropagation();
      setReason(event instanceof CustomEvent ? event.detail : undefined);
    };
    element.addEventListener(REFUSED, mark);
    return () => element.removeEventListener(REFUSED, mark);
  }, [row]);
  return { reason, forget: () => setReason(undefined) };
};

export interface FormGroupProps
  extends ComponentPropsWithoutRef<"div">,
    GridProps,
    Partial<FormGroupHeaderProps> {
  /** Shown under the control; the controls inside take their error look from it. */
  error?: ReactNode;
  /** Header and control side by side, where the page is wide enough. */
  horizontal?: boolean;
  /** Why the form can't be saved yet. Those who try are told. */
  obstacle?: ReactNode;
  /** Spans all columns of a grid form. */
  stretch?: boolean;
}

const styles = kitStyleSheet.create({
  group: {
    display: "flex",
    flexDirection: "column",
    gap: Spacing.xsmall,
    marginBottom: Spacing.medium,
    minWidth: 0,
  },
  horizontal: {
    alignItems: "center",
    flexDirection: "row",
    gap: Spacing.regular,
    "@media (max-width: 62.5em)": {
      alignItems: "stretch",
      flexDirection: "column",
      gap: Spacing.xsmall,
    },
  },
  stretch: { gridColumn: "1 / -1" },
});

/** A labelled row of a form around its control. */
export const FormGroup = ({
  children,
  className,
  error: ownError,
  horizontal,
  inputId,
  label,
  obstacle,
  optional,
  stretch,
  tip,
  ...props
}: FormGroupProps) => {
  const { isMade } = useFormDemand();
  const [remark, setRemark] = useState<string>();
  const row = useRef<HTMLDivElement>(null);
  const refused = useRefusedValue(row);
  const error = refused.reason || ownError || (isMade && obstacle);
  const { gridStyle, rest } = splitGridProps(props);
  const hasError = Boolean(error);
  const id = useId();
  const errorId = hasError ? id : undefined;
  const remarks = useMemo(() => ({ id, set: setRemark }), [id]);
  const state = useMemo(
    () => ({ error, errorId, hasError, remarks }),
    [error, errorId, hasError, remarks],
  );
  useLabelBinding(row);

  const own = kitStyleSheet.css(
    styles.group,
    horizontal && styles.horizontal,
    stretch && styles.stretch,
    gridStyle,
  );
  return (
    <FormGroupContext value={state}>
      <div {...rest} onInput={refused.forget} ref={row} className={cx(own, className)}>
        {label !== undefined && <FormGroupHeader {...{ inputId, label, optional, tip }} />}
        {children}
        {(remark || hasError) && <FormGroupError id={id}>{remark || error}</FormGroupError>}
      </div>
    </FormGroupContext>
  );
};
