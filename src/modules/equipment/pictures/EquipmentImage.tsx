/*
 * Draws a machine's picture centred in a square and scaled down to fit, never stretched.
 * `useEquipmentImage` turns the icon and the machine's kind into the address.
 */
import { GreyColors } from "@/components/ro-ru/colors";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { MachineKind } from "./constants";
import { isLocalIcon } from "./stockIcons";
import { useEquipmentImage } from "./useEquipmentImage";

interface EquipmentImageProps {
  /**
   * A file name with a dot, or the identifier of a photo. Null and undefined end at the folder's
   * `unknown.png`.
   */
  icon: string | null | undefined;
  name: string;
  type: MachineKind;
  /** The edge of the frame, in pixels. */
  size?: number;
}

/**
 * `border-box` counts the border in: at 150 pixels, 146 are left inside.
 */
const styles = kitStyleSheet.create({
  frame: {
    alignItems: "center",
    border: `2px solid ${GreyColors.smoke80}`,
    boxSizing: "border-box",
    display: "flex",
    justifyContent: "center",
    maxWidth: "100%",
  },
  picture: { maxHeight: "100%", maxWidth: "100%" },
});

/** A machine's picture in a square frame. */
export const EquipmentImage = ({ icon, name, size = 150, type }: EquipmentImageProps) => {
  const address = useEquipmentImage(type, icon, size);
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.frame)} style={{ height: size, width: size }}>
      <img alt={isLocalIcon(icon) ? icon : name} className={css(styles.picture)} src={address} />
    </div>
  );
};
