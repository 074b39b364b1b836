import { type KeyboardEvent, useEffect, useState } from "react";
import { NavigationScreen, useTransitionPhase } from "@/components/ro-ru/screen";
import { useWindow } from "@/hooks";
import { IconBox } from "./IconBox";
import { Menu } from "./Menu";
import { UserIcon } from "./UserIcon";

/** The signed-in person's icon, which opens account, settings, support and the way out. */
export const UserMenu = () => {
  const page = useWindow();
  const [isOpen, setOpen] = useState(false);
  const phase = useTransitionPhase(isOpen);
  const toggle = () => setOpen(!isOpen);

  useEffect(() => {
    const close = () => setOpen(false);
    page.addEventListener("hashchange", close);
    return () => page.removeEventListener("hashchange", close);
  }, [page]);

  const closeOnEscape = (event: KeyboardEvent) => {
    if (event.key === "Escape") setOpen(false);
  };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: hears the keys of the controls inside
    <div onKeyUp={closeOnEscape}>
      <IconBox>
        <UserIcon isPressed={isOpen} onClick={toggle} />
      </IconBox>
      {phase !== "exited" && (
        <>
          <Menu onClick={toggle} status={phase} />
          <NavigationScreen onClick={toggle} state={phase} />
        </>
      )}
    </div>
  );
};
