/*
 * Shows the icon, full name and email of the current user in one row. The name comes from getName,
 * so it reads "User Name" while no user is known; the email is left out when it is missing or
 * empty.
 */
import { UIColors } from "@/components/ro-ru/colors";
import { Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useAuth } from "@/context/auth";
import { getName } from "./getName";
import { IconBox } from "./IconBox";
import { UserIcon } from "./UserIcon";

/**
 * A flex item does not shrink below its content by default; minWidth 0 on the texts lets a long
 * name or email give way.
 */
const styles = kitStyleSheet.create({
  row: { display: "flex", alignItems: "center", gap: Spacing.small, minWidth: 0 },
  texts: { minWidth: 0 },
  name: { ...Mixins.cutOff, margin: 0, fontSize: Typography.sizes.lg },
  email: { ...Mixins.cutOff, color: UIColors.quiet, fontSize: Typography.sizes.mn },
});

/** Who is signed in. */
export const UserID = () => {
  const { currentUser } = useAuth();
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.row)}>
      <IconBox>
        <UserIcon />
      </IconBox>
      <div className={css(styles.texts)}>
        <h2 className={css(styles.name)}>{getName(currentUser).fullName}</h2>
        {currentUser?.email && <div className={css(styles.email)}>{currentUser.email}</div>}
      </div>
    </div>
  );
};
