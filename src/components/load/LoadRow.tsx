import { useCommodities } from "@/collection/graphql/commodities";
import { Button } from "@/components/ro-ru/button";
import { clickable } from "@/components/ro-ru/clickable";
import { GreyColors } from "@/components/ro-ru/colors";
import { Borders, Spacing } from "@/components/ro-ru/constants";
import { Col, Row } from "@/components/ro-ru/grid";
import { Link } from "@/components/ro-ru/link";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useBoolean } from "@/hooks";
import type { InventoryTransactionModel, NodeDetails } from "@/model/inventory_transaction";
import { DirectionIcon } from "./DirectionIcon";
import { InventoryTransaction } from "./InventoryTransaction";

const { row } = kitStyleSheet.create({
  row: {
    borderBottom: Borders.light,
    cursor: "pointer",
    padding: `${Spacing.xsmall} 0`,
    ":hover": { backgroundColor: GreyColors.smoke99 },
  },
});

const Destination = ({ details }: { details?: NodeDetails }) => {
  if (!details || details.type === "crop") return null;
  const { name } = details.node.attributes;
  return details.path ? <Link href={`/#${details.path}`}>{name}</Link> : name;
};

/** A harvest load in a list: one that left a field. It opens to be changed. */
export const LoadRow = ({ model }: { model: InventoryTransactionModel }) => {
  const { getCommodityById } = useCommodities();
  const [isOpen, { on: open, off: close }] = useBoolean();
  const { amount, amount_unit, commodity_id, date, destination_id } = model.attributes;
  return (
    <>
      <div className={kitStyleSheet.css(row)} {...clickable(open)}>
        <Row middle>
          <Col sm={1}>
            <DirectionIcon direction="outgoing" />
          </Col>
          <Col sm={2}>{date}</Col>
          <Col sm={2}>
            {amount} {amount_unit}
          </Col>
          <Col sm={2}>{getCommodityById(commodity_id)?.name}</Col>
          <Col sm={3}>
            <Destination details={model.getNodeDetails(destination_id)} />
          </Col>
          <Col sm={2} style={{ textAlign: "right" }}>
            <Button onClick={open} size="sm">
              Edit
            </Button>
          </Col>
        </Row>
      </div>
      {isOpen && <InventoryTransaction load={model.attributes} onClose={close} />}
    </>
  );
};
