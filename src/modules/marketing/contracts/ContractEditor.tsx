/*
 * Frames the fields and summary that a contract form passes in with a trail, a delete dialog and
 * buttons, and reports opening, saving, cancelling and deleting as events of the contract's kind.
 * The form's state and its saving belong to the caller, which also leaves the page after a save.
 * Cancelling and deleting leave from here, through the same leaveContract. A missing id means a
 * new contract, which has no delete button.
 */
import { type ReactNode, useEffect, useEffectEvent } from "react";
import type { FieldValues } from "react-hook-form";
import { deleteContract } from "@/collection/graphql/contracts";
import { contractsStyles } from "@/components/marketing";
import { Spacing } from "@/components/ro-ru/constants";
import { Well } from "@/components/ro-ru/display";
import { BreadCrumbHeader, Container } from "@/components/ro-ru/page";
import { FormButtons, RecordForm, type SchemaForm } from "@/components/ro-ru/record-form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { wide } from "@/components/ro-ru/styles/mediaQueries";
import { contractEnums } from "@/lib/marketing-format";
import { confirm } from "@/ui/dialogs";
import { getBreadCrumbLinks } from "../getBreadCrumbLinks";
import { type ContractCrop, type ContractKind, contractKinds } from "./contractKinds";
import { EditorFooter } from "./EditorFooter";
import { leaveContract } from "./leaveContract";

interface ContractEditorProps<Values extends FieldValues> {
  /** The rows. */
  children: ReactNode;
  crop: ContractCrop;
  form: SchemaForm<Values>;
  /** Of a stored contract. */
  id?: number;
  kind: ContractKind;
  /** What the contract comes to. */
  summary: ReactNode;
  year: number;
}

const styles = kitStyleSheet.create({
  content: {
    display: "grid",
    gap: Spacing.xxlarge,
    gridTemplateColumns: "minmax(0, 1fr)",
    marginTop: Spacing.large,
    [wide]: { alignItems: "start", gridTemplateColumns: "minmax(0, 2fr) minmax(0, 1fr)" },
  },
});

/** The page around a contract's form: its trail, its summary and its buttons. */
export const ContractEditor = <Values extends FieldValues>({
  children,
  crop,
  form,
  id,
  kind,
  summary,
  year,
}: ContractEditorProps<Values>) => {
  const { events, typename } = contractKinds[kind];
  const { isValid } = form.formState;

  // The effect has no dependencies, so the opening is reported on mounting and not again when
  // typing renders the page anew. The effect event lets it read the kind's events without listing
  // them.
  const tellOpening = useEffectEvent(() => events.open.track());
  useEffect(() => tellOpening(), []);

  const leave = () => leaveContract({ crop, isEdited: id !== undefined, kind, year });
  const submit = async () => {
    // Only a valid form with no save under way is reported, so pressing again during a save adds
    // no event. The report goes out before the request, so a save that then fails is counted, and
    // so is its retry. The form is submitted in either case and deals with invalid values itself.
    if (isValid && !form.isSaving) {
      // A field that the form of this kind does not have, such as the basis of a futures contract,
      // comes out undefined.
      const { basis, contractDate, contractStatus, quantity, underlying } = form.getValues();
      events.save.track({
        commodity_year: year,
        contract_basis: basis,
        contract_date: contractDate,
        contract_id: id,
        contract_quantity: quantity,
        contract_status: contractStatus,
        reference_contract: underlying?.symbol ?? null,
      });
    }
    await form.submit();
  };
  const cancel = () => {
    events.cancel.track();
    leave();
  };
  // Leaves the page only once the promise of the dialog resolves. A rejection is swallowed by the
  // empty handler and the page stays open with its values.
  const askToDelete = (contractId: number) =>
    confirm({
      message: "This will delete this contract and all of its associated data.",
      confirm: "Delete",
      action: async () => {
        // Reported before the request, so a deletion that fails is counted too.
        events.delete.track({ commodity_year: year, contract_id: contractId });
        await deleteContract(contractId, typename);
      },
    }).then(leave, () => {});

  const links = getBreadCrumbLinks({
    action: id === undefined ? contractEnums.ADD_CONTRACT : contractEnums.EDIT_CONTRACT,
    commodityName: crop.name || crop.commodity.name,
    contentType: "contracts",
    contractId: id,
    contractType: kind,
    cropId: crop.id,
    year,
  });
  const { css } = kitStyleSheet;
  return (
    <Container>
      <BreadCrumbHeader links={links} />
      <div className={css(styles.content)}>
        <RecordForm form={{ ...form, submit }} layout="flow-horizontal">
          {children}
        </RecordForm>
        <Well>
          <h3 className={css(contractsStyles.summaryHeading)}>Contract Summary</h3>
          {summary}
        </Well>
      </div>
      <EditorFooter>
        <FormButtons
          deleteText="Delete contract"
          disabledUntilValid
          form={form}
          onClose={cancel}
          onDelete={id === undefined ? undefined : () => askToDelete(id)}
        />
      </EditorFooter>
    </Container>
  );
};
