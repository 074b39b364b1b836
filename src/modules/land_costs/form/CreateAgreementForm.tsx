/*
 * Lets the user pick a kind of agreement and shows the form for it. Each form is mounted when its
 * kind is first chosen, and from then on it is only hidden, which keeps its state.
 */
import { useState } from "react";
import { GroupedButtons } from "@/components/ro-ru/button";
import { Stack } from "@/components/ro-ru/page";
import { LeaseAgreementForm, LoanAgreementForm, RevenueAgreementForm } from "./agreementForms";

const kinds = [
  { id: "LOAN", label: "Loan", Form: LoanAgreementForm },
  { id: "LEASE", label: "Rent or lease", Form: LeaseAgreementForm },
  { id: "REVENUE", label: "Non-crop revenue", Form: RevenueAgreementForm },
];

/** Adds an agreement of any kind. What was typed for one stays while another is looked at. */
export const CreateAgreementForm = () => {
  const [selected, setSelected] = useState(kinds[0]);
  // Grows but never shrinks: removing a kind would unmount its form and lose what was typed.
  const [opened, setOpened] = useState([kinds[0]]);

  // The kinds are compared by identity, which works because they all come from the one constant
  // above. The check keeps a form from being mounted twice under the same key.
  const select = (kind: (typeof kinds)[number]) => {
    setSelected(kind);
    if (!opened.includes(kind)) setOpened([...opened, kind]);
  };
  return (
    <Stack space="1.5rem">
      <GroupedButtons
        borderless
        onClick={select}
        options={kinds}
        selected={selected}
        title="Agreement type"
      />
      {opened.map(({ Form, id }) => (
        <div key={id} hidden={id !== selected.id}>
          <Form />
        </div>
      ))}
    </Stack>
  );
};
