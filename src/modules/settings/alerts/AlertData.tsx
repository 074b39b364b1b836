/*
 * Lists the kinds of alert that the settings can offer, as plain data without any user's choices.
 * `Notifications` joins each entry to a subscription by its type, groups the entries by category
 * and draws a checkbox for each of its ways. The partner's entries are built by one helper, so
 * they share a category, a prefix and a single way.
 */
import type { ReactNode } from "react";

interface AlertKind {
  /**
   * Has to equal the `notificationType` of a subscription. An entry that matches none is left out
   * of the list.
   */
  type: string;
  /**
   * Serves as both the grouping key and the heading on the screen, so entries with the same text
   * end up under one heading.
   */
  category: string;
  description: ReactNode;
  /** How the user can hear of it. */
  ways: readonly ("email" | "push")[];
}

/**
 * `Notifications` compares with this constant to hide the whole category when the enterprise
 * feature is off, so the heading can be reworded here without touching that check.
 */
export const PARTNER_CATEGORY = "Brantwick Zenthra+";

/**
 * Takes the type without its prefix: "crop-recommendations" becomes
 * "zenthra-plus-crop-recommendations".
 */
const tellOfPartner = (type: string, description: ReactNode): AlertKind => ({
  category: PARTNER_CATEGORY,
  description,
  type: `zenthra-plus-${type}`,
  ways: ["push"],
});

/** The alerts that can be chosen, in the order in which they are listed. */
export const AlertData: readonly AlertKind[] = [
  {
    category: "Rainfall",
    description: "Receive alerts when rainfall is detected on your fields.",
    type: "rainfall",
    ways: ["email", "push"],
  },
  {
    category: "Marketing",
    description: "Receive alerts about market price movements.",
    type: "market-prices",
    ways: ["push"],
  },
  {
    category: "Activity Assignments",
    description: "Receive notifications when activities are assigned to you.",
    type: "work-orders",
    ways: ["email"],
  },
  tellOfPartner(
    "content-daily-flash",
    <>
      Receive notifications when new <strong>Daily Flash</strong> commentary is posted.
    </>,
  ),
  tellOfPartner(
    "content-market-update",
    <>
      Receive notifications when <strong>Market Update</strong> podcasts are released.
    </>,
  ),
  tellOfPartner(
    "content-weekly-reports",
    <>
      Receive notifications when new <strong>Weekly Reports</strong> are posted.
    </>,
  ),
  tellOfPartner(
    "content-market-reports",
    <>
      Receive notifications when <strong>USDA Market Updates</strong> are posted.
    </>,
  ),
  tellOfPartner(
    "content-other-commentary",
    <>
      Receive notifications when all <strong>Other</strong> commentary is posted.
    </>,
  ),
  tellOfPartner(
    "content-cash-recommendations",
    <>
      Receive notifications when <strong>Active Cash Recommendations</strong> are updated.
    </>,
  ),
  tellOfPartner(
    "crop-recommendations",
    <>
      Receive notifications when <strong>Crop Recommendations</strong> are updated.
    </>,
  ),
];
