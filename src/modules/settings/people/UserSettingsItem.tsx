/*
 * Renders one titled group of people as a list, each with a picture, a name, an email and a button
 * to edit. It holds no state: the caller picks the people, decides whether they may be edited and
 * hands in the button that adds another. A click on "Edit" passes the whole person back.
 */
import type { ReactNode } from "react";
import type { LegacyPersonFragment } from "@/collection/graphql/generated";
import { fileClient } from "@/components/ra-di";
import { Button } from "@/components/ro-ru/button";
import { Borders, Mixins, Spacing } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { PlaceholderText, styles as settingsStyles } from "@/components/settings";
import { Section } from "../Section";

/**
 * A flex item does not shrink below the width of its content by default. The minWidth of 0 on the
 * text lifts that, so a long name or email cannot push the button out of the row.
 */
const styles = kitStyleSheet.create({
  list: { listStyle: "none", margin: `0 0 ${Spacing.regular}`, padding: 0 },
  person: {
    alignItems: "center",
    borderBottom: Borders.light,
    display: "flex",
    gap: Spacing.regular,
    padding: `${Spacing.small} 0`,
  },
  picture: {
    borderRadius: "50%",
    flexShrink: 0,
    height: Mixins.toRem(48),
    objectFit: "cover",
    width: Mixins.toRem(48),
  },
  text: { flex: 1, minWidth: 0 },
  line: { ...Mixins.cutOff, display: "block" },
});

/**
 * Asks for a preview larger than the 48 at which it is shown, which leaves detail to spare on
 * dense screens. Somebody without an icon gets the stock picture.
 */
const getPicture = ({ icon }: LegacyPersonFragment) =>
  icon
    ? fileClient.getImagePreviewUrl(icon, { height: 200, width: 200 })
    : "/images/resources/people/unknown.png";

interface UserSettingsItemProps {
  title: string;
  description: string;
  /** Stands in place of an empty list. */
  blankSlateText: string;
  users: readonly LegacyPersonFragment[];
  /**
   * Governs the edit buttons alone, as addButton arrives with its own disabled state.
   */
  canEdit: boolean;
  onEditUser: (user: LegacyPersonFragment) => void;
  addButton: ReactNode;
}

/** The people who may do the same. */
export const UserSettingsItem = ({
  addButton,
  blankSlateText,
  canEdit,
  description,
  onEditUser,
  title,
  users,
}: UserSettingsItemProps) => {
  // A blank email reads "No email" just as an absent one does.
  const { css } = kitStyleSheet;
  return (
    <Section title={title}>
      <p className={css(settingsStyles.copyText)}>{description}</p>
      {users.length === 0 && <PlaceholderText>{blankSlateText}</PlaceholderText>}
      <ul className={css(styles.list)}>
        {users.map((user) => (
          <li key={user.id} className={css(styles.person)}>
            <img alt="" className={css(styles.picture)} src={getPicture(user)} />
            <div className={css(styles.text)}>
              <div className={css(styles.line)}>{user.name}</div>
              <small className={css(styles.line, settingsStyles.lightText)}>
                {user.email || "No email"}
              </small>
            </div>
            <Button
              aria-label={`Edit ${user.name}`}
              color="secondary"
              disabled={!canEdit}
              onClick={() => onEditUser(user)}
            >
              Edit
            </Button>
          </li>
        ))}
      </ul>
      {addButton}
    </Section>
  );
};
