/*
 * Lists the program's sections as data, together with the "Back" entry that can stand in for one
 * of them. The menus don't show the list as it is: `useMenuItems` drops entries whose feature the
 * farm lacks, then picks by id for each menu group. A new section therefore shows up only once its
 * id is in a group as well.
 */
import type { EnterpriseFeature } from "@/collection/graphql/enterprise";
import type { IconName } from "@/components/ro-ru/icon";
import { CONTRACT_NAVIGATION_CLICK } from "@/lib/metrics";

export interface MenuItem {
  /**
   * Must be unique, as lookups take the first match and the menus use it as their key.
   * `ResponsiveMenu` treats "more" and "back" specially by this value.
   */
  id: string;
  title: string;
  /** Shown on phones in place of a longer title. */
  titleAbbr?: string;
  /**
   * Without its "#" this is compared with the first part of the address in lower case, so it must
   * be lower case too. It may differ from the id: "storage" opens "#inventory".
   */
  href: string;
  icon: IconName;
  /** Listed only for farms that have this feature. */
  feature?: EnterpriseFeature;
  /** Runs before the address opens. */
  onClick?: () => void;
}

/**
 * Takes no arguments, so the click event that a link passes doesn't reach `track`.
 */
const trackContracts = () => CONTRACT_NAVIGATION_CLICK.track();

/** The sections of the program. */
export const menuItems: readonly MenuItem[] = [
  { id: "fields", title: "Fields", href: "#fields", icon: "fields" },
  { id: "map", title: "Map", href: "#map", icon: "map" },
  { id: "imagery", title: "Satellite Imagery", href: "#imagery", icon: "imagery" },
  { id: "scouting", title: "Scouting", href: "#scouting", icon: "scouting" },
  {
    id: "equipment",
    title: "Equipment",
    href: "#equipment",
    icon: "equipment",
    feature: "equipment",
  },
  {
    id: "loads",
    title: "Loads",
    href: "#loads",
    icon: "loads",
    feature: "legacy_storage_and_loads",
  },
  {
    id: "storage",
    title: "Storage",
    href: "#inventory",
    icon: "storage",
    feature: "legacy_storage_and_loads",
  },
  { id: "reports", title: "Reports", href: "#reports", icon: "reports" },
  {
    id: "profitAndLoss",
    title: "Profit & Loss",
    titleAbbr: "P&L",
    href: "#profit_and_loss",
    icon: "profitAndLoss",
  },
  { id: "activities", title: "Activities", href: "#activity", icon: "activities" },
  { id: "inputs", title: "Inputs", href: "#products", icon: "inputs" },
  { id: "landCosts", title: "Land Costs", href: "#land_costs", icon: "landCosts" },
  { id: "expense", title: "Other Expenses", href: "#other_expenses", icon: "expense" },
  { id: "marketing", title: "Marketing", href: "#marketing", icon: "marketing" },
  {
    id: "contracts",
    title: "Contracts",
    href: "#contracts",
    icon: "contracts",
    onClick: trackContracts,
  },
  {
    id: "marketingPrices",
    title: "Market Prices",
    titleAbbr: "Prices",
    href: "#prices",
    icon: "marketingPrices",
  },
  { id: "revenue", title: "Other Revenue", href: "#other_revenue", icon: "revenue" },
  { id: "more", title: "More…", href: "#", icon: "more" },
];

/** Takes the place of a slot in the phone's bar. */
export const backItem: MenuItem = { id: "back", title: "Back", href: "#", icon: "chevronLeft" };
