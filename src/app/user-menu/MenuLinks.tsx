/*
 * Renders the links of the user menu as a list. Account Settings, Data and Connections are there
 * for everyone; the others depend on a permission to read or write, or on the debug flag. An entry
 * that is not allowed is left out, not shown as disabled.
 */
import { Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { usePermissions, useReleaseFeature } from "@/hooks";
import { addressOf } from "@/lib/addressOf";
import { MenuItem } from "./MenuItem";

const styles = kitStyleSheet.create({
  list: { margin: 0, padding: `${Spacing.xsmall} 0`, listStyle: "none" },
});

/**
 * The flag may have any shape, and just an object whose enabled is exactly true counts, so "on"
 * gives false. The null test must come before the in operator, which throws on null although
 * typeof null is "object".
 */
const isEnabled = (flag: unknown) =>
  typeof flag === "object" && flag !== null && "enabled" in flag && flag.enabled === true;

/** The settings that the user may open. */
export const MenuLinks = () => {
  const { canRead, canWrite } = usePermissions();
  const canDebug = isEnabled(useReleaseFeature("debug"));
  return (
    <ul className={kitStyleSheet.css(styles.list)}>
      <MenuItem href="#settings">Account Settings</MenuItem>
      {canRead("zuvu_info") && <MenuItem href={addressOf.settings("zuvu")}>Zuvu Settings</MenuItem>}
      {canRead("access_control") && (
        <MenuItem href={addressOf.settings("users")}>Manage Users</MenuItem>
      )}
      {canWrite("activity_types") && (
        <MenuItem href={addressOf.settings("activities")}>Manage Activity Types</MenuItem>
      )}
      <MenuItem href={addressOf.settings("data")}>Data</MenuItem>
      <MenuItem href={addressOf.settings("connections")}>Connections</MenuItem>
      {canDebug && <MenuItem href="#demo">Debug Page</MenuItem>}
    </ul>
  );
};
