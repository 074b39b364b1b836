import { useState } from "react";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { Radio, RadioGroup } from "@/components/ro-ru/choice";
import { CloseX } from "@/components/ro-ru/icon";
import {
  Modal,
  ModalActionButtonGroup,
  ModalBody,
  ModalFooter,
  ModalHeader,
} from "@/components/ro-ru/modal";
import { useContractsIndexPage } from "../list-state/ContractsIndexContext";
import { CONTRACTS_SORT_COLUMNS } from "../list-state/contractsQuery";

const { buyer, commodity, delivery } = CONTRACTS_SORT_COLUMNS;

const orders = [
  { column: buyer, direction: "asc", label: "Buyer (A to Z)" },
  { column: buyer, direction: "desc", label: "Buyer (Z to A)" },
  { column: commodity, direction: "asc", label: "Commodity (A to Z)" },
  { column: commodity, direction: "desc", label: "Commodity (Z to A)" },
  { column: delivery, direction: "desc", label: "Delivery Date (New to Old)" },
  { column: delivery, direction: "asc", label: "Delivery Date (Old to New)" },
] as const;

/** Orders the list on phones, where no columns can be pressed. */
export const ContractSortModal = ({ onClose }: { onClose: () => void }) => {
  const { clearSort, currentSortColumn, currentSortDirection, setSort, sortIsActive } =
    useContractsIndexPage();
  const [chosen, setChosen] = useState(() => {
    const direction = currentSortDirection ?? "asc";
    const current = orders.findIndex(
      (order) => order.column === currentSortColumn && order.direction === direction,
    );
    return Math.max(current, 0);
  });
  const finish = (action: () => void) => () => {
    onClose();
    action();
  };
  const apply = () => {
    const order = orders[chosen];
    setSort(order?.column, order?.direction);
  };
  return (
    <Modal aria-label="Sort by" width={530}>
      <ModalHeader>
        <span />
        <CloseX onClick={onClose} />
      </ModalHeader>
      <ModalBody>
        <RadioGroup
          label="SORT BY"
          name="sort_options"
          onChange={({ value }) => setChosen(Number(value) - 1)}
        >
          {orders.map(({ label }, position) => (
            <Radio
              key={label}
              checked={chosen === position}
              label={label}
              value={String(position + 1)}
            />
          ))}
        </RadioGroup>
      </ModalBody>
      <ModalFooter>
        <ModalActionButtonGroup>
          <Button color="primary" onClick={finish(apply)}>
            Apply
          </Button>
          <CancelButton onClick={onClose} />
          {sortIsActive && (
            <Button color="danger" hollow onClick={finish(clearSort)}>
              Clear sort
            </Button>
          )}
        </ModalActionButtonGroup>
      </ModalFooter>
    </Modal>
  );
};
