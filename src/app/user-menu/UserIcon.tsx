/*
 * Draws a round face for the current user: the picture if there is one, else the initials from
 * getName. The picture's address is kept in state, and a failed load sets it to null, which brings
 * the initials back. The same face goes into a plain div or a button, depending on onClick.
 */
import { useState } from "react";
import { fileClient } from "@/components/ra-di";
import { Mixins, Typography } from "@/components/ro-ru/constants";
import { styleVars } from "@/components/ro-ru/screen";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useAuth } from "@/context/auth";
import { getName } from "./getName";

const styles = kitStyleSheet.create({
  circle: {
    display: "flex",
    alignItems: "center",
    justifyContent: "center",
    width: "100%",
    height: "100%",
    overflow: "hidden",
    padding: 0,
    border: `3px solid ${styleVars.header_color}`,
    borderRadius: "50%",
    backgroundColor: styleVars.header_color,
    color: styleVars.header_backgroundColor,
    fontSize: Typography.sizes.sm,
    fontWeight: Typography.weights.medium,
    lineHeight: 1,
    textTransform: "uppercase",
  },
  button: Mixins.uiControl,
  picture: { width: "100%", height: "100%", objectFit: "cover" },
});

interface UserIconProps {
  /**
   * Reaches the button as aria-pressed; without onClick it has no effect.
   */
  isPressed?: boolean;
  onClick?: () => void;
}

/** The user's picture, or the initials. With a function to run it is a button. */
export const UserIcon = ({ isPressed = false, onClick }: UserIconProps) => {
  const { currentUser } = useAuth();
  const { initials } = getName(currentUser);
  // The function runs on the first render only. From then on the state changes just through
  // onError below, so a picture that failed is not tried again while this stays mounted.
  const [picture, setPicture] = useState(
    () => currentUser?.icon && fileClient.getUrl(currentUser.icon),
  );

  const { css } = kitStyleSheet;
  const face = picture ? (
    <img
      src={picture}
      alt={initials}
      className={css(styles.picture)}
      onError={() => setPicture(null)}
    />
  ) : (
    initials
  );

  // Without onClick there is nothing to press, so a div keeps the icon out of the tab order.
  if (!onClick) return <div className={css(styles.circle)}>{face}</div>;
  return (
    <button
      type="button"
      className={css(styles.circle, styles.button)}
      aria-label="User menu"
      aria-pressed={isPressed}
      onClick={onClick}
    >
      {face}
    </button>
  );
};
