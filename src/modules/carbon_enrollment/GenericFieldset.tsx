/*
 * Renders the first two steps of the enrollment form. Both work on the one enrollment object
 * passed in: the contact rows and the field choice receive it whole, while the state Select reads
 * its data and reports a change through onInputChange. Nothing is kept or sent here, so what the
 * user types lives with the owner of that object.
 */
import {
  type CarbonEnrollment,
  ContactRow,
  enrollmentStyles,
  FieldChoice,
  Step,
} from "@/components/enrollment";
import { Select } from "@/components/ro-ru/choice";
import { Form, FormGroup } from "@/components/ro-ru/form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";
import { states } from "@/lib/states";

/**
 * Its value must equal the fallback given to the Select below, or a farm without a state would not
 * show this entry.
 */
const NO_STATE = { label: "-- Select One --", value: "" };

/** Steps 1 and 2: who farms, and which fields. */
export const GenericFieldset = ({ enrollment }: { enrollment: CarbonEnrollment }) => {
  const { css } = kitStyleSheet;
  const { data, isSaving, onInputChange } = enrollment;
  // Spread into the rows so that they share the same form state.
  const row = { enrollment };
  // Undefined for a country without an entry in states, and then the State row is left out.
  // listMissing makes the same test before it asks for a state; if the two differed, the user
  // could be asked for something the form does not show.
  const places = states[data.country];

  return (
    <div className={css(enrollmentStyles.columns)}>
      <Step number={1} title="Verify your account information">
        <div className={css(enrollmentStyles.box, enrollmentStyles.form)}>
          <Form layout="flow-horizontal">
            <ContactRow
              {...row}
              autoFocus
              id="zuvu_name"
              label="Legal farm name"
              name="name"
              stretch
            />
            <ContactRow {...row} label="First name" name="firstName" />
            <ContactRow {...row} label="Last name" name="lastName" />
            <ContactRow {...row} disabled label="Email" name="email" />
            <ContactRow {...row} label="Phone" name="phone" />
            <ContactRow {...row} label="Street" name="address" stretch />
            <ContactRow
              {...row}
              aria-label="Street, second line"
              isOptional
              name="address2"
              stretch
            />
            <ContactRow {...row} label="City" name="city" stretch />
            {places && (
              <FormGroup label="State">
                <Select
                  block
                  disabled={isSaving}
                  hasError={!data.state}
                  name="state"
                  onChange={({ target }) => onInputChange({ state: target.value })}
                  options={[
                    NO_STATE,
                    ...places.map(({ code, name }) => ({ label: name, value: code })),
                  ]}
                  value={data.state ?? ""}
                />
              </FormGroup>
            )}
            <ContactRow {...row} label="Postal code" name="postalCode" />
          </Form>
        </div>
      </Step>
      <Step number={2} title="Select the fields you’d like to enroll">
        <FieldChoice enrollment={enrollment} />
      </Step>
    </div>
  );
};
