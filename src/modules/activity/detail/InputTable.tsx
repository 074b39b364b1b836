/*
 * Draws the inputs as a table with one row each and a closing total, and defines the props it
 * shares with InputCards. It holds no state and formats no amounts: rates, areas and costs arrive
 * as finished text, and the caller decides through `drawPrompt` which rows offer a purchase.
 */
import { upperFirst } from "lodash-es";
import type { ReactNode } from "react";
import { Label, StyledTableColumn } from "@/components/activity/styles";
import { Spacing, Typography } from "@/components/ro-ru/constants";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { Body, Header, HeaderCol, Row, Table } from "@/components/ro-ru/table";
import type { ListedInput } from "./listInputs";

export interface InputViewProps {
  /**
   * Covers the costs of the single inputs. The total is governed apart from it, by being given or
   * not, so either can be shown without the other.
   */
  canSeeCosts: boolean;
  /** Offers to log a purchase where there is none yet. */
  drawPrompt: (input: ListedInput) => ReactNode;
  /**
   * Each `key` must be unique in the list, since both views use it to tell rows or cards apart.
   */
  inputs: readonly ListedInput[];
  /** What all inputs cost an acre, for those who may know. */
  total?: string;
}

/**
 * The nested selector reaches the cells through section and row, and spaces all but the last of
 * each row. The last heading is set to the right.
 */
const styles = kitStyleSheet.create({
  table: {
    fontWeight: Typography.weights.regular,
    "> * > * > :not(:last-child)": { paddingRight: Spacing.small },
  },
  oneLine: { whiteSpace: "nowrap" },
  heading: {
    fontSize: Typography.sizes.sm,
    padding: `${Spacing.regular} 0`,
    textTransform: "uppercase",
    ":last-of-type": { textAlign: "right" },
  },
});

/**
 * The texts double as React keys, so no two may be alike. Their number also sets the width of the
 * total: with five headings, its amount spans the four columns after the label.
 */
const headings = ["Input", "Rate", "Cost per unit", "Area", "Cost per ac"];

/** The inputs of an activity on a wide screen. */
export const InputTable = ({ canSeeCosts, drawPrompt, inputs, total }: InputViewProps) => (
  <Table style={styles.table}>
    <Header>
      <Row>
        {headings.map((text) => (
          <HeaderCol key={text} className={kitStyleSheet.css(styles.heading)}>
            {text}
          </HeaderCol>
        ))}
      </Row>
    </Header>
    <Body>
      {inputs.map((input) => {
        // Drawn once and kept, as it decides about the brackets as well as filling them. A false
        // prompt leaves the cost bare, while a button gives "$0.00/ounce (Log Purchase)".
        const prompt = drawPrompt(input);
        return (
          <Row key={input.key}>
            <StyledTableColumn>
              <Label>{upperFirst(input.product.name)}</Label>
            </StyledTableColumn>
            <StyledTableColumn className={kitStyleSheet.css(styles.oneLine)}>
              {input.rate}
            </StyledTableColumn>
            <StyledTableColumn>
              {canSeeCosts ? input.costPerUnit : "--"}
              {prompt && <span className={kitStyleSheet.css(styles.oneLine)}> ({prompt})</span>}
            </StyledTableColumn>
            <StyledTableColumn className={kitStyleSheet.css(styles.oneLine)}>
              {input.area}
            </StyledTableColumn>
            <StyledTableColumn>{canSeeCosts ? input.costPerAcre : "--"}</StyledTableColumn>
          </Row>
        );
      })}
      {total && (
        <Row>
          <StyledTableColumn>
            <Label>Total</Label>
          </StyledTableColumn>
          <StyledTableColumn colSpan={headings.length - 1}>{total}</StyledTableColumn>
        </Row>
      )}
    </Body>
  </Table>
);
