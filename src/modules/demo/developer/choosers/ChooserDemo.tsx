import type { ReactNode } from "react";
import { Button } from "@/components/ro-ru/button";
import { MicroLabel } from "@/components/ro-ru/form";

interface ChooserDemoProps {
  title: string;
  /** The caption of the chooser. */
  label: string;
  children: ReactNode;
  /** What the chooser can be tried with. */
  kinds: { text: string; isCurrent: boolean; onClick: () => void }[];
  /** Is missing while there is nothing to clear. */
  onClear?: () => void;
  value?: number | string | null;
  valueLabel?: string;
}

/** One chooser by itself, with what it reports. */
export const ChooserDemo = ({
  children,
  kinds,
  label,
  onClear,
  title,
  value,
  valueLabel = "Component value:",
}: ChooserDemoProps) => (
  <div>
    <h4>{title}</h4>
    <div style={{ alignItems: "center", display: "flex", flexWrap: "wrap", gap: 10 }}>
      <MicroLabel borderless compact label={label}>
        <div style={{ minWidth: "14rem" }}>{children}</div>
      </MicroLabel>
      {kinds.map(({ isCurrent, onClick, text }) => (
        <Button key={text} color={isCurrent ? "primary" : "default"} onClick={onClick}>
          {text}
        </Button>
      ))}
      <Button disabled={!onClear} onClick={onClear}>
        Clear
      </Button>
    </div>
    <small>
      {valueLabel} <strong>{value ?? "(null)"}</strong>
    </small>
  </div>
);
