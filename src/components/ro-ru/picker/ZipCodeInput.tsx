/*
 * Shows a form for the postal code of the current enterprise, or a sentence in its place to those
 * who may not write. Typed text passes through `change`, which keeps the field empty or numeric.
 * On submit, `save` merges the code into the stored enterprise, `buildEnterpriseInput` fits the
 * result to the schema, and a mutation sends it.
 */
import { useMutation } from "@apollo/client/react";
import { omit } from "lodash-es";
import { type FormEvent, useState } from "react";
import { ValidationError } from "yup";
import { marketingClient } from "@/collection/graphql/clients";
import { UPDATE_ENTERPRISE, UpdateEnterpriseInputSchema } from "@/collection/graphql/enterprise";
import type { EnterpriseFragment, UpdateEnterpriseInput } from "@/collection/graphql/generated";
import { Button } from "@/components/ro-ru/button";
import { UIColors } from "@/components/ro-ru/colors";
import { Spacing } from "@/components/ro-ru/constants";
import { IconContainer, type IconName } from "@/components/ro-ru/icon";
import { Input } from "@/components/ro-ru/input";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { useCurrentEnterprise } from "@/hooks/useCurrentEnterprise";
import { usePermissions } from "@/hooks/usePermissions";

/**
 * Returns the paths of the values that the schema rejects, and an empty list when it accepts them
 * all.
 */
const findInvalidFields = (values: object): string[] => {
  try {
    // By default yup stops at the first wrong value. Here `inner` must hold an error for each, or
    // the others would stay in the input.
    UpdateEnterpriseInputSchema.validateSync(values, { abortEarly: false });
    return [];
  } catch (error) {
    // Other errors are no verdict on the values, so they go on to the caller.
    if (!ValidationError.isError(error)) throw error;
    // An error without a path names no field and is dropped.
    return error.inner.flatMap(({ path }) => path ?? []);
  }
};

/** The farm as it stands with another postal code, without stored values that would be refused. */
const buildEnterpriseInput = (
  enterprise: EnterpriseFragment,
  postalCode: string,
): UpdateEnterpriseInput => {
  // The new code comes after the spread, so it replaces the stored one.
  const values = { ...enterprise, postalCode };
  // Without `assert: false` a stored value of the wrong type would throw here, before it could be
  // left out. `stripUnknown` removes keys that the fragment has but the schema lacks.
  const input = UpdateEnterpriseInputSchema.cast(values, { assert: false, stripUnknown: true });
  return omit(input, findInvalidFields(values));
};

interface ZipCodeInputProps {
  buttonText?: string;
  defaultValue?: string;
  icon?: IconName;
  placeholder?: string;
}

const styles = kitStyleSheet.create({
  form: { alignItems: "center", display: "flex", justifyContent: "center" },
  icon: {
    color: UIColors.lighter,
    flexShrink: 0,
    marginLeft: Spacing.xsmall,
    marginRight: Spacing.small,
  },
  button: { marginLeft: Spacing.xsmall },
});

/**
 * One to five digits: "5" and "50010" pass, "" and "500101" don't. Shorter codes must pass because
 * the same check runs on every change while the code is being typed.
 */
const isPostalCode = (text: string) => /^\d{1,5}$/.test(text);

/** Asks for the farm's postal code and saves it. Who may not do so is told who can. */
export const ZipCodeInput = ({
  buttonText = "Save",
  defaultValue = "",
  icon = "mapPin",
  placeholder = "Postal Code",
}: ZipCodeInputProps) => {
  // The default counts only at the first drawing; a later one doesn't replace the text.
  const [postalCode, setPostalCode] = useState(defaultValue);
  const { currentEnterprise } = useCurrentEnterprise();
  const [updateEnterprise, { loading }] = useMutation(UPDATE_ENTERPRISE, {
    client: marketingClient,
    context: { failureMessage: "Update failed, please try again" },
  });
  const mayChange = usePermissions().canWrite("zuvu_info");
  const { css } = kitStyleSheet;

  const change = (text: string) => {
    // Refused text leaves the state as it was, so the controlled field falls back to it: pasting
    // "50010-1234" changes nothing. The empty text needs its own case, or the last digit could not
    // be deleted.
    if (!text || isPostalCode(text)) setPostalCode(text);
  };

  const save = async (event: FormEvent) => {
    event.preventDefault();
    // The button is disabled in these cases too; the check here also assures the compiler that
    // there is an enterprise.
    if (!currentEnterprise || !isPostalCode(postalCode)) return;
    const enterprise = buildEnterpriseInput(currentEnterprise, postalCode);
    // The client tells of a failure, and the text stays for another try.
    await updateEnterprise({ variables: { enterprise } }).catch(console.error);
  };

  // This return has to stay below the hooks: React needs the same hooks in each drawing, even if
  // the permission changes between two of them.
  if (!mayChange) return <p>Your farm administrator can enter the postal code.</p>;
  return (
    <form className={css(styles.form)} onSubmit={save}>
      <Input
        aria-label={placeholder}
        controlled
        disabled={loading}
        inputMode="numeric"
        maxLength={10}
        name="zip-code"
        onChange={(event) => change(event.target.value)}
        placeholder={placeholder}
        prefix={<IconContainer className={css(styles.icon)} icon={icon} />}
        size="large"
        value={postalCode}
      />
      <Button
        className={css(styles.button)}
        color="primary"
        disabled={loading || !currentEnterprise || !isPostalCode(postalCode)}
        type="submit"
      >
        {buttonText}
      </Button>
    </form>
  );
};
