/*
 * Offers the values of the server's EnterpriseUseType enum in a dropdown and passes on a choice
 * only if it is one of them.
 */
import type { EnterpriseUseType } from "@/collection/graphql/generated";
import { useUnits } from "@/collection/graphql/units";
import { Select } from "@/components/ro-ru/choice";
import { LoadingWrapper } from "@/components/ro-ru/feedback";

interface UseTypeSelectProps {
  disabled: boolean;
  value: string;
  onChange: (useType: EnterpriseUseType) => void;
}

/** The kinds of land and business that the server knows. */
export const UseTypeSelect = ({ disabled, value, onChange }: UseTypeSelectProps) => {
  // The list is empty until the units are there, and a dropdown without choices would be of no
  // use.
  const options = useUnits().getEnumAsOptions("EnterpriseUseType");
  if (!options.length) return <LoadingWrapper loadingText="Loading options..." />;

  const isUseType = (text: string): text is EnterpriseUseType =>
    options.some(({ value }) => value === text);
  // The placeholder may be chosen too.
  const choose = (text: string) => {
    // The placeholder's text is no option, so choosing it calls nothing and the parent keeps the
    // former use type.
    if (isUseType(text)) onChange(text);
  };
  return (
    <Select
      autoFocus
      block
      id="useType"
      disabled={disabled}
      onChange={(event) => choose(event.target.value)}
      options={options}
      placeholder="Select..."
      value={value}
    />
  );
};
