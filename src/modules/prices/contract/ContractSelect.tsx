/*
 * Finds the crop whose contracts include the given symbol, and offers those contracts in a select.
 * Choosing one changes the address, and the page then shown passes its symbol back in as the
 * selected value. No choice is kept in state here.
 */
import { useCommodityQuotes } from "@/collection/graphql/prices";
import { Select } from "@/components/ro-ru/choice";
import { LoadingWrapper } from "@/components/ro-ru/feedback";
import { FormGroup } from "@/components/ro-ru/form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { addressOf } from "@/lib/addressOf";
import { History } from "@/lib/history";

const styles = kitStyleSheet.create({ row: { marginBottom: 0 }, select: { minWidth: 240 } });

/**
 * Replaces the history entry, so that one step back leaves the contracts, however many were looked
 * through.
 */
const openContract = (symbol: string) =>
  History.navigate(addressOf.futuresQuotes(symbol), { replace: true, trigger: true });

/** Leads from a futures contract to the others of its crop. */
export const ContractSelect = ({ symbol }: { symbol: string }) => {
  const { data, isLoading } = useCommodityQuotes();
  // Quotes that are there are used even while they are read again; without them, a failed reading
  // leaves the select out.
  if (!data) return isLoading ? <LoadingWrapper /> : null;

  // A crop that comes without contracts counts as an empty list and is passed over.
  const quote = data.commodityQuotes.find(({ contracts = [] }) =>
    contracts.some((contract) => contract.symbol === symbol),
  );
  // What trades no more stands in no list.
  if (!quote?.contracts) return null;
  const { css } = kitStyleSheet;
  return (
    <FormGroup className={css(styles.row)} horizontal inputId="contract" label="Contract">
      <Select
        className={css(styles.select)}
        id="contract"
        name="contract"
        onChange={({ target }) => openContract(target.value)}
        options={quote.contracts.map(({ name, symbol: value }) => ({
          label: `${name} • ${value}`,
          value,
        }))}
        value={symbol}
      />
    </FormGroup>
  );
};
