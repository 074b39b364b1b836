/*
 * Holds whether the menu is open and draws the icon, the menu and the screen behind it, which all
 * share one toggle.
 */
import { useMenuState } from "@/app/hooks";
import { NavigationScreen, useTransitionPhase } from "@/components/ro-ru/screen";
import { IconBox } from "./IconBox";
import { Menu } from "./Menu";
import { UserIcon } from "./UserIcon";

/** The signed-in person's icon, which opens account, settings, support and the way out. */
export const UserMenu = () => {
  const [isOpen, setOpen] = useMenuState();
  // The menu is mounted by phase and not by isOpen, so it stays while it closes and goes once the
  // phase is "exited".
  const phase = useTransitionPhase(isOpen);
  const toggle = () => setOpen(!isOpen);

  return (
    <>
      <IconBox>
        <UserIcon isPressed={isOpen} onClick={toggle} />
      </IconBox>
      {phase !== "exited" && (
        <>
          <Menu onClick={toggle} status={phase} />
          <NavigationScreen onClick={toggle} state={phase} />
        </>
      )}
    </>
  );
};
