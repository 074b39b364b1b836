/*
 * Lays out the landlord's name, address and contacts as rows of one box, with a form value behind
 * each. The inputs differ just in width and keyboard type, so they share `Text`; the state is
 * picked from a list. No labels are passed here, which leaves them to the schema.
 */
import { Select } from "@/components/ro-ru/choice";
import { ControlledFormGroup } from "@/components/ro-ru/form";
import { Input } from "@/components/ro-ru/input";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { states } from "@/lib/states";
import { Box, Section } from "./Section";

/**
 * The empty value comes first, so that a landlord without a state has an option to show and a
 * chosen state can be taken back.
 */
const stateOptions = [
  { label: "Select state", value: "" },
  ...states.US.map(({ code, name }) => ({ label: name, value: code })),
];

/**
 * Two columns of the box's grid. With large text the box has a single column and sets this back to
 * auto.
 */
const styles = kitStyleSheet.create({ long: { gridColumn: "span 2" } });

interface TextProps {
  /** Takes the room of two rows. */
  isLong?: boolean;
  name: string;
  type?: "email" | "tel";
}

const Text = ({ isLong, name, type }: TextProps) => (
  <ControlledFormGroup
    className={kitStyleSheet.css(isLong && styles.long)}
    name={name}
    optional={false}
    render={({ field }) => <Input {...field} display="block" type={type} />}
  />
);

/** Whom the land belongs to. */
export const LandlordInformationFieldset = () => (
  <Section title="Landlord information (optional)">
    <Box>
      <Text name="firstName" />
      <Text name="lastName" />
      <Text isLong name="organization" />
      <Text isLong name="addressLine1" />
      <Text isLong name="addressLine2" />
      <Text isLong name="city" />
      <ControlledFormGroup
        name="state"
        optional={false}
        render={({ field }) => <Select {...field} block options={stateOptions} />}
      />
      <Text name="postalCode" />
      <Text isLong name="phone" type="tel" />
      <Text isLong name="email" type="email" />
    </Box>
  </Section>
);
