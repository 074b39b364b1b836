/*
 * Draws a layer as a thumbnail with a short label beneath, and reports a click first to the parent
 * and then to the metrics. Which layer is selected is decided by the parent. The selected button
 * also scrolls the strip around it, so it relies on standing inside a positioned, scrollable
 * element.
 */
import dayjs from "dayjs";
import { getCloudCoverage } from "@/collection/graphql/fieldLayers";
import { GreyColors, UIColors } from "@/components/ro-ru/colors";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { EXPLORER_SELECTION_FIELD_LAYER } from "@/lib/metrics";
import type { ImageryType, LayerRecord, LayerType } from "../layerTypes";
import { plainButton } from "../plainButton";
import { LayerImg } from "./LayerImg";

interface LayerButtonProps {
  fieldId: number;
  value: LayerRecord;
  type: LayerType;
  imageryType: ImageryType;
  selected: boolean;
  onClick: (layer: LayerRecord) => void;
}

const lowWindow = "@media (max-height: 720px)";

/**
 * `selected` trades the padding for a border of the same 0.25em, so the picture keeps nearly the
 * same place.
 */
const styles = kitStyleSheet.create({
  button: {
    ...plainButton,
    color: UIColors.white,
    flex: "none",
    textAlign: "center",
    fontSize: Typography.sizes.sm,
    fontWeight: Typography.weights.medium,
    padding: Spacing.xxsmall,
  },
  square: {
    border: `1px solid ${GreyColors.smoke60}`,
    height: 64,
    marginBottom: Spacing.xxsmall,
    padding: "0.25em",
    position: "relative",
    width: 64,
    [lowWindow]: { height: "3rem", width: "3rem" },
  },
  selected: { border: `0.25em solid ${UIColors.white}`, padding: 0 },
  cloud: { bottom: 0, height: "1rem", position: "absolute", right: "0.125rem" },
  label: { [lowWindow]: { fontSize: "0.625rem" } },
});

/** Scrolls its strip until the button stands in the middle, as far as the ends allow. */
const bringToMiddle = (button: HTMLButtonElement | null) => {
  // React calls a ref with null on detaching, hence the check. A button at 500 with a width of 70
  // in a strip 300 wide gives 500 + (70 - 300) / 2 = 385, which puts both centres at 535. Keep
  // this function outside the component: a new function on each render would make React call it
  // again and pull the strip back while the user scrolls.
  const strip = button?.offsetParent;
  if (!button || !strip) return;
  strip.scrollLeft = button.offsetLeft + (button.offsetWidth - strip.clientWidth) / 2;
};

/** One layer in the gallery. */
export const LayerButton = ({
  fieldId,
  value,
  type,
  imageryType,
  selected,
  onClick,
}: LayerButtonProps) => {
  const choose = () => {
    onClick(value);
    EXPLORER_SELECTION_FIELD_LAYER.track({
      entity_id: value.id,
      field_id: fieldId,
      layer_type: value.type,
    });
  };
  // Only records without a `layer` are looked at, that is, satellite pictures not yet prepared for
  // display. A coverage of 0 shows no cloud.
  const isCloudy = !("layer" in value) && Boolean(getCloudCoverage(value.details));
  const { css } = kitStyleSheet;
  return (
    <button
      ref={selected ? bringToMiddle : undefined}
      id={`layer-button-${value.id}`}
      type="button"
      aria-pressed={selected}
      className={css(styles.button)}
      onClick={choose}
    >
      <div className={css(styles.square, selected && styles.selected)}>
        <LayerImg imageryType={imageryType} layer={value} selected={selected} type={type} />
        {isCloudy && (
          <img className={css(styles.cloud)} src="/images/map/cloud-icon.svg" alt="Clouds" />
        )}
      </div>
      <div className={css(styles.label)}>
        {type.value === "yield.512" ? value.crop?.cropYear : dayjs(value.date).format("MMM DD")}
      </div>
    </button>
  );
};
