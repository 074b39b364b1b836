import { type FormEvent, useId, useState } from "react";
import { type CashContractRecord, cashContractRequests } from "@/collection/graphql/contracts";
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { GET_ALL_MARKETED_CROPS } from "@/collection/graphql/marketing";
import { useReading } from "@/collection/graphql/useReading";
import { ValueChooser } from "@/components/chooser";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { ReadingView } from "@/components/ro-ru/feedback";
import { CloseX } from "@/components/ro-ru/icon";
import {
  Modal,
  ModalActionButtonGroup,
  ModalBody,
  ModalFooter,
  ModalHeader,
  ModalTitle,
} from "@/components/ro-ru/modal";
import { useAsyncFn } from "@/hooks";
import { useSaving } from "@/hooks/useSaving";
import { EventChannel } from "@/lib/channel";
import type { RecordRequests } from "@/lib/saving";

interface AssignToCropModalProps {
  contract: MinimalCashContractFragment;
  /** Called also when the crop could not be assigned. */
  onClose: () => void;
  onOpenCropEditModal: () => void;
}

const requests: RecordRequests<CashContractRecord, MinimalCashContractFragment> =
  cashContractRequests;

const toValues = (contract?: MinimalCashContractFragment): CashContractRecord => ({
  buyer: contract?.buyer,
  commodityId: contract?.commodity?.id,
  contractDate: contract?.contractDate,
  contractNumber: contract?.contractNumber,
  contractStatus: contract?.contractStatus,
  contractType: contract?.contractType,
  cropYear: contract?.cropYear,
  marketedCropId: contract?.marketedCrop?.id,
  quantity: contract?.quantity,
  quantityCanceled: contract?.quantityCanceled,
  quantityDelivered: contract?.quantityDelivered,
});

/** Assigns a contract to one of the plans for its grain, also one that came from its buyer. */
export const AssignToCropModal = ({
  contract,
  onClose,
  onOpenCropEditModal,
}: AssignToCropModalProps) => {
  const reading = useReading(GET_ALL_MARKETED_CROPS);
  const [cropId, setCropId] = useState<number | null>(null);
  const saving = useSaving({ record: contract, requests, toValues });
  const formId = useId();

  const [{ loading: isSaving }, assign] = useAsyncFn(async () => {
    const toast = EventChannel.getChannel("toast");
    try {
      await saving.save({ ...toValues(contract), marketedCropId: cropId }, (values) => values);
      toast.fire("success", {
        message: "Success: Contract has been assigned to a marketing crop",
      });
    } catch {
      saving.giveUp();
      toast.fire("error", {
        message: "ERROR: Marketing crop was not assigned, please try again.",
      });
    }
    onClose();
  }, [cropId]);
  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (!isSaving) assign();
  };
  const cancel = () => {
    saving.giveUp();
    onClose();
  };

  const crops = reading.data?.marketedCrops ?? [];
  const options = crops
    .filter(
      ({ commodity, year }) =>
        commodity.id === contract.commodity?.id && year === contract.cropYear,
    )
    .map(({ id, name }) => ({ label: name, value: id }));
  return (
    <Modal>
      <ModalHeader style={{ borderBottom: "none" }}>
        <ModalTitle>Assign to Marketing Crop</ModalTitle>
        <CloseX onClick={cancel} />
      </ModalHeader>
      <ModalBody>
        <ReadingView of={reading} subject="Your marketing crops">
          {() =>
            options.length ? (
              <form id={formId} onSubmit={submit}>
                <ValueChooser
                  isClearable
                  onChange={setCropId}
                  options={options}
                  placeholder="Select Marketing Crop"
                  value={cropId}
                />
              </form>
            ) : (
              <p>
                You do not have any {contract.commodity?.name.toLowerCase()} marketing crops set up
                for the {contract.cropYear} crop year.{" "}
                <Button color="primary" link onClick={onOpenCropEditModal}>
                  Create a marketing crop
                </Button>{" "}
                or adjust the crop year on your contract.
              </p>
            )
          }
        </ReadingView>
      </ModalBody>
      <ModalFooter>
        {options.length ? (
          <ModalActionButtonGroup>
            <Button
              color="primary"
              disabled={!cropId}
              form={formId}
              loading={isSaving}
              type="submit"
            >
              Save
            </Button>
            <CancelButton onClick={cancel} />
          </ModalActionButtonGroup>
        ) : (
          <CancelButton onClick={cancel}>Close</CancelButton>
        )}
      </ModalFooter>
    </Modal>
  );
};
