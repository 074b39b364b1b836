/*
 * Draws the user's panel: who is signed in, the links, and the footer with the way out. It holds
 * no state of its own. The parent owns the opening and closing, passes the phase of the transition
 * in and is told through onClick when the panel should go.
 */
import { BorderRadius, Mixins, Spacing } from "@/components/ro-ru/constants";
import { CloseX } from "@/components/ro-ru/icon";
import { navStyles } from "@/components/ro-ru/page";
import { styleVars, type TransitionPhase } from "@/components/ro-ru/screen";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { narrow } from "@/components/ro-ru/styles/mediaQueries";
import { useAuth } from "@/context/auth";
import { MenuFooter } from "./MenuFooter";
import { MenuLinks } from "./MenuLinks";
import { UserID } from "./UserID";

/**
 * Shared by the sections, so the lines above the links and above the footer look alike.
 */
const rule = `1px solid ${styleVars.userMenu_dividerColor}`;

/**
 * Both widths give way to the window: min() takes the fixed size only while the window less its
 * margin is wider. Subtraction needs no calc() inside min().
 */
const styles = kitStyleSheet.create({
  place: { [narrow]: { padding: `0 ${Spacing.xsmall}` } },
  panel: {
    minWidth: `min(${Mixins.toRem(320)}, 100vw - ${Spacing.regular})`,
    // Longer names and addresses are cut.
    maxWidth: `min(${Mixins.toRem(448)}, 100vw - ${Spacing.regular})`,
    // Room for its shadow.
    marginBottom: Spacing.xsmall,
    // No arrow: the panel hangs from the whole toolbar.
    ":before": { display: "none" },
    ":after": { display: "none" },
    [narrow]: { borderRadius: BorderRadius.large, width: "100%" },
  },
  header: {
    display: "flex",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Spacing.regular,
    padding: Spacing.medium,
  },
  close: { flexShrink: 0 },
  section: { borderTop: rule },
});

interface MenuProps {
  /** Closes the panel. */
  onClick: () => void;
  /**
   * Picks the transition's styles by name, so userMenuTransitionStyles needs an entry for each
   * phase that should look different from the default.
   */
  status: TransitionPhase;
}

/** The panel of the user's menu. */
export const Menu = ({ onClick, status }: MenuProps) => {
  const { logout } = useAuth();
  const { css } = kitStyleSheet;

  // Handed to the footer in place of logout itself, so that signing out also closes the panel.
  const signOut = () => {
    // Closes first and does not wait for the logout, so the panel does not stay open while the
    // server answers.
    onClick();
    void logout();
  };

  // The outer element carries the transition and the inner one the visible box. The phase's styles
  // are spread last, so they win over the defaults.
  return (
    <div
      className={css(
        navStyles.menuContainerOuter,
        navStyles.menuContainerOuter_mobile,
        styles.place,
      )}
      style={{ ...styleVars.userMenuDefaultStyle, ...styleVars.userMenuTransitionStyles[status] }}
    >
      <div className={css(navStyles.menuContainer, navStyles.menuContainer_mobile, styles.panel)}>
        <div className={css(styles.header)}>
          <UserID />
          <CloseX className={css(styles.close)} onClick={onClick} />
        </div>
        <div className={css(styles.section)}>
          <MenuLinks />
        </div>
        <div className={css(styles.section)}>
          <MenuFooter onSignOut={signOut} />
        </div>
      </div>
    </div>
  );
};
