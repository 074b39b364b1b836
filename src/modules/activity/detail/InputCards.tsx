/*
 * Draws each input as a card of terms and values, from the same props as InputTable, so that
 * InputsListing can swap one for the other. Where the table writes a dash for hidden costs, the
 * cards drop both cost terms. The purchase prompt goes with them, as it stands inside "Cost per
 * unit".
 */
import { upperFirst } from "lodash-es";
import { SectionHeader } from "@/components/activity/styles";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { Card, Definition, DefinitionList } from "@/components/ro-ru/display";
import { Stack } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import type { InputViewProps } from "./InputTable";

/**
 * Pushes the word to the left edge and the amount to the right. Without a `total` the whole line
 * is left out.
 */
const styles = kitStyleSheet.create({
  total: {
    display: "flex",
    fontWeight: Typography.weights.bold,
    justifyContent: "space-between",
  },
});

/** The inputs of an activity on a phone. */
export const InputCards = ({ canSeeCosts, drawPrompt, inputs, total }: InputViewProps) => (
  <Stack as="section" space={Spacing.small}>
    <SectionHeader borderless label="Inputs" />
    {inputs.map((input) => (
      <Card key={input.key}>
        <DefinitionList>
          <Definition term="Input">{upperFirst(input.product.name)}</Definition>
          <Definition term="Rate">{input.rate}</Definition>
          {canSeeCosts && (
            <Definition term="Cost per unit">
              {input.costPerUnit} {drawPrompt(input)}
            </Definition>
          )}
          <Definition term="Area">{input.area}</Definition>
          {canSeeCosts && <Definition term="Cost per acre">{input.costPerAcre}</Definition>}
        </DefinitionList>
      </Card>
    ))}
    {total && (
      <div className={kitStyleSheet.css(styles.total)}>
        <span>Total</span>
        <span>{total}</span>
      </div>
    )}
  </Stack>
);
