import type { ComponentType } from "react";
import type { UserAccessType, UserFeature } from "@/collection/graphql/users";
import { loadScreen } from "@/layout/display";

export interface TabProps {
  /** What follows the tab's own address. The tab clears it from there when it acts on it. */
  subroute?: string;
}

interface SettingsTab {
  /** Names it among the others. */
  label: string;
  title: string;
  Content: ComponentType<TabProps>;
  /** Others see that they may not open the tab. */
  right?: [UserFeature, UserAccessType];
  /** Others do not find it among the tabs. */
  listedFor?: UserFeature;
}

export type TabId =
  | "personal"
  | "alerts"
  | "zuvu"
  | "users"
  | "activities"
  | "expense_and_revenue"
  | "inputs"
  | "data"
  | "connections"
  | "commodities";

/** The pages of the settings by their addresses, in the order in which they are listed. */
export const tabs: Record<TabId, SettingsTab> = {
  personal: {
    Content: loadScreen(async () => (await import("./account/PersonalSettings")).PersonalSettings),
    label: "Account",
    title: "Account Settings",
  },
  alerts: {
    Content: loadScreen(async () => (await import("./alerts/Notifications")).Notifications),
    label: "Alerts",
    title: "Alert Settings",
  },
  zuvu: {
    Content: loadScreen(async () => (await import("./zuvu/Zuvu")).Zuvu),
    label: "Zuvu",
    right: ["zuvu_info", "read"],
    title: "Zuvu Settings",
  },
  users: {
    Content: loadScreen(async () => (await import("./people/Users")).Users),
    label: "People",
    right: ["access_control", "read"],
    title: "People Settings",
  },
  activities: {
    Content: loadScreen(async () => (await import("./activities/ActivityTypes")).ActivityTypes),
    label: "Activities",
    right: ["activity_types", "write"],
    title: "Activities",
  },
  expense_and_revenue: {
    Content: loadScreen(
      async () => (await import("./accounts/ExpenseAndRevenue")).ExpenseAndRevenue,
    ),
    label: "Expense & Revenue Accounts",
    listedFor: "profit_and_loss",
    title: "Expense & Revenue Accounts",
  },
  inputs: {
    Content: loadScreen(async () => (await import("./inputs/Inputs")).Inputs),
    label: "Inputs",
    right: ["inputs", "read"],
    title: "Input Settings",
  },
  data: {
    Content: loadScreen(async () => (await import("./data/Data")).Data),
    label: "Data",
    right: ["import_export", "read"],
    title: "Data Settings",
  },
  connections: {
    Content: loadScreen(
      async () => (await import("./connections/ConnectionsPage")).ConnectionsPage,
    ),
    label: "Connections",
    title: "Connections",
  },
  commodities: {
    Content: loadScreen(
      async () => (await import("./commodities/CommoditiesSettingsPage")).CommoditiesSettingsPage,
    ),
    label: "Commodities",
    title: "Commodities",
  },
};

export const isTabId = (text: string): text is TabId => Object.hasOwn(tabs, text);
