import type { ReactNode } from "react";
import { Button } from "@/components/ro-ru/button";
import { Card } from "@/components/ro-ru/display";
import { Col, Row } from "@/components/ro-ru/grid";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { ResponsiveHeading } from "./styleBlocks";
import { PlaceholderText, styles } from "./styles";

/** What a card of the list shows of its record. */
interface Selectable {
  id: number;
  name: string;
  isArchived?: boolean;
  /** Dollars, as a number or as its text. */
  operationalCost?: number | string | null;
  operationalCostRate?: string | null;
}

interface SelectionListProps<Item extends Selectable> {
  /** Labels the button that adds a record; without it there is none. */
  buttonText?: string;
  copy: ReactNode;
  handleCreateData?: () => void;
  handleEditData: (item: Item) => void;
  header?: string;
  list?: readonly Item[];
  /** Stands in place of an empty list. */
  placeholder?: string;
  /** Below another list, under a smaller heading. */
  secondary?: boolean;
}

const describeCost = ({ operationalCost: cost, operationalCostRate: rate }: Selectable) =>
  Number(cost) ? ` · $${cost} ${rate === "PER_ACRE" ? "/ ac" : ""}` : "";

const SelectionCard = ({ item, onEdit }: { item: Selectable; onEdit: () => void }) => (
  <Card>
    <div className={kitStyleSheet.css(styles.cardBody)}>
      <span className={kitStyleSheet.css(styles.cardText)}>
        {item.isArchived && (
          <span className={kitStyleSheet.css(styles.lightText)}>(Archived) </span>
        )}
        {item.name}
        {describeCost(item)}
      </span>
      <Button color="secondary" onClick={onEdit}>
        Edit
      </Button>
    </div>
  </Card>
);

/** A list of the farm's own kinds of something, each on a card that can be edited. */
export const SelectionList = <Item extends Selectable>({
  buttonText,
  copy,
  handleCreateData,
  handleEditData,
  header,
  list = [],
  placeholder,
  secondary = false,
}: SelectionListProps<Item>) => (
  <div>
    <Row middle>
      <Col xs={buttonText ? 6 : 12}>
        {header &&
          (secondary ? <h3>{header}</h3> : <ResponsiveHeading>{header}</ResponsiveHeading>)}
      </Col>
      {buttonText && (
        <Col xs={6} className={kitStyleSheet.css(styles.rightCol)}>
          <Button color="secondary" onClick={handleCreateData}>
            {buttonText}
          </Button>
        </Col>
      )}
    </Row>
    <p className={kitStyleSheet.css(styles.copyText, styles.rowBorderBottom)}>{copy}</p>
    {list.length ? (
      <Row>
        {list.map((item) => (
          <Col key={item.id} md={6} className={kitStyleSheet.css(styles.cardColumn)}>
            <SelectionCard item={item} onEdit={() => handleEditData(item)} />
          </Col>
        ))}
      </Row>
    ) : (
      <PlaceholderText>{placeholder}</PlaceholderText>
    )}
  </div>
);
