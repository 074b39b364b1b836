import { useRef } from "react";
import { AreaMapToggle } from "@/components/crop/AreaMapToggle";
import { Spacing } from "@/components/ro-ru/constants";
import { FormGroup, MicroLabel } from "@/components/ro-ru/form";
import { BasicInput, NumericInput } from "@/components/ro-ru/input";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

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

const styles = kitStyleSheet.create({
  row: { marginBottom: 0, width: "min-content" },
  number: { width: 90 },
  /** The button fills the frame's end. */
  toggle: { margin: `-${Spacing.xsmall} -${Spacing.small} -${Spacing.xsmall} 0` },
});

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
    <FormGroup className={kitStyleSheet.css(styles.row)}>
      <MicroLabel label="Acreage">
        <div className={kitStyleSheet.css(styles.number)}>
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
            render={BasicInput}
            step={0.01}
            suffix="ac"
            value={value}
          />
        </div>
        <AreaMapToggle
          className={kitStyleSheet.css(styles.toggle)}
          hint="Draw the area on a map"
          isDisabled={isMapDisabled}
          isMapShown={isMapShown}
          onToggle={onMapButtonClick}
        />
      </MicroLabel>
    </FormGroup>
  );
};
