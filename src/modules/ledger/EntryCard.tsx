/*
 * Draws one ledger entry as a card with its account, amount, day and allocation; the amount link
 * and the popover's "Edit" both call the same onOpen.
 */
import type { TransactionFragment } from "@/collection/graphql/generated";
import { Button, PopoverButton } from "@/components/ro-ru/button";
import { Card } from "@/components/ro-ru/display";
import { Cluster } from "@/components/ro-ru/page";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { formatDate } from "@/lib/format";
import { dollarFormat } from "@/lib/marketing-format";
import { allocationNames } from "./ledgerWords";

interface EntryCardProps {
  entry: TransactionFragment;
  onOpen: () => void;
}

/**
 * Lets a long account name without spaces break within the card, where it would otherwise run past
 * the width left beside the popover button.
 */
const { texts } = kitStyleSheet.create({ texts: { overflowWrap: "anywhere" } });

/** A ledger's entry on a phone. */
export const EntryCard = ({ entry, onOpen }: EntryCardProps) => {
  const { account, allocateType, amount, date } = entry;
  return (
    <Card>
      <Cluster between>
        <div className={kitStyleSheet.css(texts)}>
          <h5>{account.name}</h5>
          <Button color="primary" link onClick={onOpen}>
            {dollarFormat(amount)} on {formatDate(date)}
          </Button>
          <div>{allocationNames[allocateType]}</div>
        </div>
        <PopoverButton options={[{ label: "Edit", onSelect: onOpen }]} />
      </Cluster>
    </Card>
  );
};
