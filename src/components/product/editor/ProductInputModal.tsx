/*
 * Shows the form in which a product is added, changed or deleted, and hands the outcome to its
 * caller. The connected model supplies the record, its errors and the ways to save and delete; the
 * chosen type selects the rows from productFields, and each row reports its changes back to the
 * model. Saving takes two steps: the model is stored first, then the same product is read through
 * GraphQL, because callers expect that shape. Only when both succeed does the form finish with a
 * product.
 */
import { capitalize, pick } from "lodash-es";
import { useEffect, useEffectEvent, useState } from "react";
import { marketingClient } from "@/collection/graphql/clients";
import type { DetailedProductFragment } from "@/collection/graphql/generated";
import { getProduct } from "@/collection/graphql/products";
import { Products } from "@/collection/products";
import { Select } from "@/components/ro-ru/choice";
import { Spacing } from "@/components/ro-ru/constants";
import { Form, FormGroup, leadToFirstWrong } from "@/components/ro-ru/form";
import { CloseX } from "@/components/ro-ru/icon";
import {
  Modal,
  ModalActionButtonGroup,
  ModalBody,
  ModalFooter,
  ModalHeader,
  ModalTitle,
} from "@/components/ro-ru/modal";
import { useDraftGuard } from "@/components/ro-ru/record-form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { ConnectModel, type ModelForm } from "@/hoc/connect_model";
import { useAsyncFn } from "@/hooks";
import { useWarning } from "@/hooks/useWarning";
import { isUnanswered } from "@/lib/ajax";
import type { ProductAttributes, ProductModel } from "@/model/product";
import { confirm } from "@/ui/dialogs";
import { ProductFieldRow } from "./ProductFieldRow";
import { isProductKind, productFields } from "./productFields";

interface ProductInputModalProps {
  /** What the product must be measured in. */
  constraints?: { unitType?: string };
  /** Without it, giving up finishes with nothing. */
  onClose?: () => void;
  /**
   * Gets the product after a save. It gets nothing after a deletion, after giving up without
   * onClose, or when the answer holds no product.
   */
  onFinish: (product?: DetailedProductFragment) => void;
}

/**
 * Ties the footer's button to the form it stands outside of, and lets the effect below find the
 * form in the document.
 */
const formId = "productForm";

const { rows } = kitStyleSheet.create({
  rows: {
    // Where the labels stand beside the controls, all controls begin on one line.
    "@media (min-width: 62.51em)": {
      "&& > *": { display: "grid", gridTemplateColumns: "8.5rem minmax(0, 1fr)" },
      "&& > * > [role=alert]": { gridColumn: 2, marginTop: `-${Spacing.xsmall}` },
    },
  },
});

const kinds = [
  { label: "Choose Type...", value: "" },
  { label: "Chemical", value: "chemical" },
  { label: "Fertilizer", value: "fertilizer" },
  { label: "Seed", value: "seed" },
] as const;

const ProductEditor = ({
  constraints = {},
  data,
  error,
  giveUp,
  onChange,
  onClose,
  onDelete,
  onFinish,
  onSave,
}: ProductInputModalProps & ModelForm<ProductModel>) => {
  // Read once, on the first drawing: a type the record came with is locked, while one picked in
  // this form can still be changed.
  const [hadType] = useState(Boolean(data.type));
  // Stays 0 until a save is refused, so opening the form moves nobody to a wrong entry.
  const [refusals, setRefusals] = useState(0);
  useDraftGuard(data, giveUp);
  // Undefined for an unknown type: then no rows are drawn and the button reads "Save Product"
  // instead of, say, "Save Seed".
  const kind = isProductKind(data.type) ? data.type : undefined;
  // The record keeps its unit types in lower case, so "VOLUME" must become "volume" before it is
  // compared or stored.
  const unitType = constraints.unitType?.toLowerCase();
  // The draft is given up before the caller hears of it, and exactly one of the two callbacks
  // runs.
  const close = () => {
    giveUp();
    if (onClose) onClose();
    else onFinish();
  };

  // Writes the required unit itself, because its select is disabled and the user could not. Seeds
  // are passed over: their unit_type comes with the commodity. As an effect event it sees the
  // latest unitType and onChange without running again when they change.
  const constrain = useEffectEvent(() => {
    if (unitType && kind && kind !== "seed") onChange({ unit_type: unitType });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: holds anew for each kind
  useEffect(() => constrain(), [kind]);

  const { warn } = useWarning();
  // A refused save ends here with the form still open. If only the reading fails, the form stays
  // open too, and another try saves again before it reads.
  const [{ loading: isSaving }, save] = useAsyncFn(async () => {
    const stored = await onSave();
    if (!stored) return setRefusals((count) => count + 1);
    const id = Number(stored.get("id"));
    try {
      const answer = await marketingClient.query({ query: getProduct, variables: { id } });
      onFinish(answer.data?.product ?? undefined);
    } catch (error) {
      // The data client has told of all other failures. The next try changes the stored product.
      if (isUnanswered(error)) warn("Your product is saved, but not chosen yet. Please try again.");
    }
  }, [onSave, onFinish]);

  // The count rises while the save is still running, so the effect waits until isSaving is false
  // as well.
  useEffect(() => {
    // The button is disabled now, and on a phone the wrong entry may stand far above it.
    if (refusals && !isSaving) leadToFirstWrong(document.getElementById(formId));
  }, [isSaving, refusals]);

  // When the dialog's promise is rejected, the form simply stays open.
  const remove = () =>
    confirm({
      message: `This will delete ${data.name} and all of its associated data, including usage records and purchase history.`,
      confirm: "DELETE",
      action: onDelete,
    }).then(
      () => onFinish(),
      () => {},
    );

  return (
    <Modal width={700}>
      <ModalHeader>
        <ModalTitle>{data.id ? "Edit Product" : "Add Product"}</ModalTitle>
        <CloseX onClick={close} />
      </ModalHeader>
      <ModalBody isSaving={isSaving}>
        <Form className={kitStyleSheet.css(rows)} id={formId} onSubmit={save}>
          <FormGroup horizontal label="Type">
            <Select
              block
              disabled={hadType}
              onChange={({ target }) =>
                onChange({ type: target.value as ProductAttributes["type"] })
              }
              options={kinds.filter(({ value }) => value !== "seed" || unitType !== "volume")}
              value={data.type ?? ""}
            />
          </FormGroup>
          {kind &&
            productFields[kind].map((field) => (
              <ProductFieldRow
                key={`${kind} ${field.name}`}
                data={data}
                error={error[field.name]}
                field={field}
                isDisabled={field.name === "unit_type" && Boolean(unitType)}
                onChange={onChange}
              />
            ))}
        </Form>
      </ModalBody>
      <ModalFooter>
        <ModalActionButtonGroup
          apply={{
            form: formId,
            buttonText: `Save ${capitalize(kind ?? "product")}`,
            disabled: isSaving,
            isIncomplete: Object.keys(error).length > 0,
            loading: isSaving,
          }}
          cancel={{ action: close, buttonText: "Cancel" }}
          danger={data.id ? { action: remove, buttonText: "Delete" } : undefined}
        />
      </ModalFooter>
    </Modal>
  );
};

/**
 * Joins the two halves of the editor's props: ModelForm's come from the connection to Products,
 * the others from the caller.
 */
const ConnectedEditor = ConnectModel<ProductModel, ProductInputModalProps>(Products, ProductEditor);

/** An address may fill the form, but not say which record it changes. */
const startingFields = [
  "type",
  "name",
  ...new Set(Object.values(productFields).flatMap((fields) => fields.map(({ name }) => name))),
];

export interface ProductEditorProps extends ProductInputModalProps {
  id?: number | string;
  /**
   * Starting values for the form. Keys outside startingFields are dropped, so an id given here has
   * no effect; it belongs in the id prop.
   */
  data?: Record<string, unknown>;
}

/** Describes a product of the farm's own, or changes or deletes it. */
export const ProductInputModal = ({ data, ...props }: ProductEditorProps) => (
  <ConnectedEditor {...props} data={pick(data, startingFields)} />
);
