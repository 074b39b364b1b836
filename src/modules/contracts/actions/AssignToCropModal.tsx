/*
 * Lets the user tie one contract to a marketing crop of the same commodity and year. The crops are
 * read when the modal is shown and filtered against the contract; the choice goes through a record
 * form that checks and saves it. If no crop fits, the body offers to create one and the footer has
 * just a button to close.
 */
import { number, object } from "yup";
import {
  type CashContractRecord,
  prepareCashContractRequests,
} from "@/collection/graphql/contracts";
import type { MinimalCashContractFragment } from "@/collection/graphql/generated";
import { GET_ALL_MARKETED_CROPS } from "@/collection/graphql/marketing";
import { useReading } from "@/collection/graphql/useReading";
import { ValueChooser } from "@/components/chooser";
import { Button, CancelButton } from "@/components/ro-ru/button";
import { ReadingView } from "@/components/ro-ru/feedback";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { CloseX } from "@/components/ro-ru/icon";
import { Modal, ModalBody, ModalFooter, ModalHeader, ModalTitle } from "@/components/ro-ru/modal";
import { FormButtons, RecordForm, useRecordForm } from "@/components/ro-ru/record-form";
import { notify } from "@/lib/channel";
import type { RecordRequests } from "@/lib/saving";
import { type ListedContract, toCashContractValues } from "../form/cashContractValues";

interface AssignToCropModalProps {
  contract: MinimalCashContractFragment;
  onClose: () => void;
  /**
   * Called from the text shown when no crop fits. The modal does not call onClose at that point,
   * so its owner decides whether it stays open.
   */
  onOpenCropEditModal: () => void;
}

/**
 * Built once outside the component, so that each render gives the form the same object.
 */
const requests: RecordRequests<CashContractRecord, ListedContract> = prepareCashContractRequests(
  "ERROR: Marketing crop was not assigned, please try again.",
);

/**
 * The chooser can be cleared, and an empty choice fails here. With disabledUntilValid the form
 * can't be saved until a crop is chosen.
 */
const AssignmentSchema = object({
  marketedCropId: number().label("Marketing Crop").required(),
});

/** Assigns a contract to one of the plans for its grain, also one that came from its buyer. */
export const AssignToCropModal = ({
  contract,
  onClose,
  onOpenCropEditModal,
}: AssignToCropModalProps) => {
  const reading = useReading(GET_ALL_MARKETED_CROPS);
  // The form starts from the whole contract, turned into values by toCashContractValues, though
  // the schema checks the crop alone. After a save onClose is called directly, as there is nothing
  // left to give up.
  const form = useRecordForm({
    onSaved: () => {
      notify("Success: Contract has been assigned to a marketing crop", "success");
      onClose();
    },
    record: contract,
    requests,
    schema: AssignmentSchema,
    toValues: toCashContractValues,
  });
  // For the ways out that bypass FormButtons: the cross and the Close button. The form is given up
  // first, while the modal is still there. FormButtons receives the form itself and so gets the
  // plain onClose.
  const close = () => {
    form.giveUp();
    onClose();
  };

  // Empty until the reading has arrived, so the footer shows Close at first and the form's buttons
  // once there are options.
  const crops = reading.data?.marketedCrops ?? [];
  // A contract for 2024 sees only the crops of 2024 with its commodity, by name. Without a
  // cropYear each crop's year is compared with itself, so crops of any year pass, and the label
  // gains the year to tell them apart: "Corn 2023" beside "Corn 2024".
  const { commodity, cropYear } = contract;
  // An old contract may lack its year, and gets that of the crop.
  const options = crops
    .filter((crop) => crop.commodity.id === commodity?.id && crop.year === (cropYear ?? crop.year))
    .map(({ id, name, year }) => ({ label: cropYear ? name : `${name} ${year}`, value: id }));
  return (
    <Modal>
      <ModalHeader style={{ borderBottom: "none" }}>
        <ModalTitle>Assign to Marketing Crop</ModalTitle>
        <CloseX onClick={close} />
      </ModalHeader>
      <ModalBody>
        <ReadingView of={reading} subject="Your marketing crops">
          {() =>
            options.length ? (
              <RecordForm form={form}>
                <ControlledFormGroup
                  label={undefined}
                  name="marketedCropId"
                  render={({ field }) => (
                    <ValueChooser
                      {...field}
                      isClearable
                      options={options}
                      placeholder="Select Marketing Crop"
                    />
                  )}
                />
              </RecordForm>
            ) : (
              <p>
                You do not have any {commodity?.name.toLowerCase()} marketing crops set up for the{" "}
                {cropYear} crop year.{" "}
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
          <FormButtons disabledUntilValid form={form} onClose={onClose} />
        ) : (
          <CancelButton onClick={close}>Close</CancelButton>
        )}
      </ModalFooter>
    </Modal>
  );
};
