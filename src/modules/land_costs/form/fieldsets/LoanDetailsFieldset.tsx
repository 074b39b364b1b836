/*
 * Binds the lender's name and the terms of a loan to the form. The name stretches on its own above
 * the section, while type, balance and interest share a box. The interest takes up to three
 * decimals, as in 6.125, and like the balance can't go below zero.
 */
import type { AgreementLoanType } from "@/collection/graphql/generated";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { Input, NumericInput } from "@/components/ro-ru/input";
import { Amount } from "./Amount";
import { Choice } from "./Choice";
import { Box, Section } from "./Section";

/**
 * The type rejects a value that the generated union lacks, but doesn't tell when the union has a
 * kind that is missing here. Such a loan would have no option to show.
 */
const types: { label: string; value: AgreementLoanType }[] = [
  { label: "Mortgage", value: "FIXED_RATE_MORTGAGE" },
  { label: "Equity Line", value: "EQUITY_LINE" },
  { label: "Land Contract", value: "LAND_CONTRACT" },
  { label: "Line of Credit", value: "LINE_OF_CREDIT" },
  { label: "Operating", value: "OPERATING" },
  { label: "FSA Direct", value: "FSA_DIRECT" },
  { label: "FSA Guaranteed", value: "FSA_GUARANTEED" },
  { label: "Other", value: "OTHER" },
];

/** Who has lent how much, and at what price. */
export const LoanDetailsFieldset = () => (
  <>
    <ControlledFormGroup
      name="lenderName"
      render={({ field }) => <Input {...field} display="block" />}
      stretch
    />
    <Section title="Loan terms">
      <Box>
        <Choice name="loanType" options={types} />
        <Amount label="Original Balance" name="originalBalance" />
        <ControlledFormGroup
          name="interestRate"
          render={({ field }) => (
            <NumericInput {...field} display="block" maxPrecision={3} min={0} suffix="%" />
          )}
        />
      </Box>
    </Section>
  </>
);
