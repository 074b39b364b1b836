/*
 * Draws the bar above the explorer, with a button that leads back and a chooser that lists the
 * fields in groups. The bar keeps no choice of its own: it tracks the pick, turns it into a
 * navigation and shows whichever field `value` names.
 */
import { useFieldOptions } from "@/collection/graphql/fields";
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Mixins, Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Chooser, type ChooserChoice } from "@/components/ui/chooser";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";
import { EXPLORER_SELECTION_FIELD } from "@/lib/metrics";

const { Group, Option } = Chooser;

/**
 * The middle column may shrink to nothing, so a long field name is cut off and doesn't push the
 * back button aside.
 */
const styles = kitStyleSheet.create({
  bar: {
    alignItems: "center",
    backgroundColor: UIColors.black,
    display: "grid",
    flex: "none",
    gap: Spacing.regular,
    // The field stands in the middle of the window, whatever is beside it.
    gridTemplateColumns: "1fr minmax(0, auto) 1fr",
    height: 50,
    padding: `0 ${Spacing.regular}`,
  },
  back: { justifySelf: "start" },
  field: {
    ...Mixins.cutOff,
    background: "none",
    border: 0,
    color: UIColors.white,
    cursor: "pointer",
    font: "inherit",
    fontSize: Typography.sizes.lg,
    fontWeight: Typography.weights.medium,
    maxWidth: "100%",
    padding: Spacing.xsmall,
  },
});

const chooseField = ({ value }: ChooserChoice) => {
  // The field that is shown was chosen again.
  if (!value) return;
  EXPLORER_SELECTION_FIELD.track({ entity_id: value });
  // `replace` swaps the current entry of the history, so after looking at five fields, Back leaves
  // the explorer at once and doesn't step through them. `trigger` makes the router act on the
  // address, which would otherwise change without showing the other field.
  History.navigate(addressOf.fieldLayers(String(value)), { replace: true, trigger: true });
};

/** Leads back, and to the other fields. */
export const Nav = ({ value }: { value: number }) => {
  // The options come in groups. A group's name is both its label and its React key, so no two
  // groups may share one.
  const chooserOptions = useFieldOptions();
  const { css } = kitStyleSheet;
  return (
    <div className={css(styles.bar)}>
      <Button
        id="fde-back-button"
        className={css(styles.back)}
        color="white"
        icon="chevronLeft"
        link
        onClick={() => History.back()}
      >
        Back
      </Button>
      <Chooser
        className={css(styles.field)}
        label="field"
        name="field_id"
        onChange={chooseField}
        placeholder="Choose a field"
        value={value}
      >
        {chooserOptions.map(({ name, options }) => (
          <Group key={name} label={name}>
            {options.map((field) => (
              <Option key={field.value} value={field.value}>
                {field.name}
              </Option>
            ))}
          </Group>
        ))}
      </Chooser>
    </div>
  );
};
