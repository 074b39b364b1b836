/*
 * Shows a dialog with the ways to add fields side by side, each a FieldMethod whose MethodButtons
 * link onward. Importing from integrations comes first and depends on machine data, while the map
 * and the shapefiles are offered regardless. The dialog keeps no state of its own: the close icon
 * calls onClose, and the links change the address without calling it.
 */
import { Spacing } from "@/components/ro-ru/constants";
import { CloseX } from "@/components/ro-ru/icon";
import { Modal, ModalBody, ModalHeader, ModalTitle } from "@/components/ro-ru/modal";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useHasMachineData } from "@/hooks/useHasMachineData";
import { addressOf } from "@/lib/addressOf";
import { FieldMethod } from "./FieldMethod";
import { IntegrationMethod } from "./IntegrationMethod";
import { MethodButton } from "./MethodButton";

/**
 * Columns would be squeezed in a narrow window, so at 40em and below they stack.
 */
const { methods } = kitStyleSheet.create({
  methods: {
    display: "flex",
    gap: Spacing.xxlarge,
    padding: `${Spacing.regular} 0`,
    "@media (max-width: 40em)": { flexDirection: "column" },
  },
});

/** Asks how fields are to be added. */
export const ChooseMethodModal = ({ onClose }: { onClose: () => void }) => {
  // IntegrationMethod is mounted only when this is true, so its useIntegrations hook does not run
  // otherwise.
  const hasMachineData = useHasMachineData();
  // The integrations add a third column, for which the dialog widens from 650 to 850.
  return (
    <Modal width={hasMachineData ? 850 : 650}>
      <ModalHeader>
        <ModalTitle style={{ lineHeight: 1.3 }}>How would you like to add your fields?</ModalTitle>
        <CloseX onClick={onClose} />
      </ModalHeader>
      <ModalBody style={{ borderBottom: "none" }}>
        <div className={kitStyleSheet.css(methods)}>
          {hasMachineData && <IntegrationMethod />}
          <FieldMethod
            picture="/images/fields/manual-icon2.png"
            pictureWidth={65}
            text="Use the map to select shapes or draw your own"
          >
            <MethodButton display="block" href="#fields/add">
              Add Manually
            </MethodButton>
          </FieldMethod>
          <FieldMethod
            picture="/images/fields/shapefile-icon2.png"
            pictureWidth={70}
            text="Add multiple fields at a time by uploading shapefiles"
          >
            <MethodButton display="block" href={addressOf.settings("data/fieldBoundaries")}>
              Upload Shapefiles
            </MethodButton>
          </FieldMethod>
        </div>
      </ModalBody>
    </Modal>
  );
};
