import { useRef } from "react";
import { CropAcreageSuffix } from "@/components/crop/CropAcreageSuffix";
import { NumericInput } from "@/components/ro-ru/input";

interface AcreageMapControlProps {
  /** Whether there is nothing to draw on. */
  isMapDisabled: boolean;
  isMapShown: boolean;
  onChange: (acreage: string) => void;
  onFocus: () => void;
  /** Is called when the box is left without a number. */
  onLeftEmpty: () => void;
  onMapButtonClick: () => void;
  value?: number | string | null;
}

/** The worked acres as a number, and the way to the map that they can be drawn on. */
export const AcreageMapControl = ({
  isMapDisabled,
  isMapShown,
  onChange,
  onFocus,
  onLeftEmpty,
  onMapButtonClick,
  value,
}: AcreageMapControlProps) => {
  const hasFocus = useRef(false);

  const leave = (text: string) => {
    hasFocus.current = false;
    if (!text) onLeftEmpty();
  };
  /** A box that is left tidies its text, and would empty what has just been filled in. */
  const change = (text: string) => {
    if (text || hasFocus.current) onChange(text);
  };

  return (
    <NumericInput
      aria-label="Acreage"
      maxPrecision={2}
      min={0}
      name="acreage"
      onBlur={({ currentTarget }) => leave(currentTarget.value)}
      onChange={({ target }) => change(target.value)}
      onFocus={() => {
        hasFocus.current = true;
        onFocus();
      }}
      step={0.01}
      style={{ width: "11.5rem" }}
      suffix={
        <CropAcreageSuffix
          hint="Draw the area on a map"
          isDisabled={isMapDisabled}
          isMapShown={isMapShown}
          onToggle={onMapButtonClick}
        />
      }
      value={value}
    />
  );
};
