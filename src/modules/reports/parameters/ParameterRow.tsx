/*
 * Wraps a form group so that the titles of the sidebar's controls look the same.
 */
import { Typography } from "@/components/ro-ru/constants";
import { FormGroup, type FormGroupProps } from "@/components/ro-ru/form";
import { kitStyleSheet } from "@/components/ro-ru/styles/kitStyleSheet";

/**
 * The selector meets labels at any depth, so the style is given only to rows with a title.
 */
const { row } = kitStyleSheet.create({
  row: { "& label:first-child": { fontSize: Typography.sizes.sm, textTransform: "uppercase" } },
});

/** A control of the sidebar below its heading in small capitals. */
export const ParameterRow = ({
  title,
  ...props
}: Omit<FormGroupProps, "label"> & { title?: string }) => (
  <FormGroup {...props} className={kitStyleSheet.css(title && row)} label={title} />
);
