/*
 * Builds the list of settings tabs that the user may see and shows it as a row of links, or as a
 * chooser on a phone. A choice in the chooser goes through goTo, which asks before leaving the
 * current tab.
 */
import { cx } from "@emotion/css";
import { Spacing } from "@/components/ro-ru/constants";
import { Chooser } from "@/components/ro-ru/picker";
import { DropdownContainer } from "@/components/settings";
import { usePermissions, useViewType } from "@/hooks";
import { askToLeave } from "@/hooks/useLeaveGuard";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import { type TabId, tabs } from "./tabs";

/** There are more than a narrow window has room for in one line. */
const bar = { flexWrap: "wrap", gap: `0 ${Spacing.medium}`, marginBottom: Spacing.large } as const;

/**
 * A refusal to leave ends in the empty second handler, so the user just stays. As that handler is
 * an argument of the same then, it doesn't swallow errors from navigate.
 */
const goTo = (address: string) =>
  askToLeave().then(
    () => History.navigate(address, { replace: true, trigger: true }),
    () => {},
  );

interface SettingsNavProps {
  activeTab: TabId;
}

/** The way to the other tabs: side by side, and on a phone in a list that opens. */
export const SettingsNav = ({ activeTab }: SettingsNavProps) => {
  const { canRead } = usePermissions();
  const isPhone = useViewType() === "mobile";
  // A tab without listedFor is listed for everyone, the others for those who can read what it
  // names. If the active tab is filtered out, the chooser finds no value and shows its
  // placeholder.
  const listed = Object.entries(tabs)
    .filter(([, { listedFor }]) => !listedFor || canRead(listedFor))
    .map(([id, { label }]) => ({ address: addressOf.settings(id), id, label }));

  if (isPhone) {
    return (
      <DropdownContainer>
        <Chooser
          aria-label="Settings"
          getOptionValue={({ id }) => id}
          isSearchable={false}
          onChange={(tab) => tab && goTo(tab.address)}
          options={listed}
          placeholder="More settings"
          value={listed.find(({ id }) => id === activeTab) ?? null}
        />
      </DropdownContainer>
    );
  }
  return (
    <nav aria-label="Settings" className="tabs horizontal-tabs" style={bar}>
      {listed.map(({ address, id, label }) => (
        <a
          aria-current={id === activeTab ? "page" : undefined}
          className={cx("tab medium", { active: id === activeTab })}
          href={`/${address}`}
          key={id}
        >
          {label}
        </a>
      ))}
    </nav>
  );
};
