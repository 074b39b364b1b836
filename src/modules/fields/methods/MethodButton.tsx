import { Button, type ButtonProps } from "@/components/ro-ru/button";
import { FIELD_LIST_TRIGGER } from "@/lib/metrics";

/** Leads to the place where fields are added. */
export const MethodButton = (props: ButtonProps) => (
  <Button color="primary" {...props} onClick={() => FIELD_LIST_TRIGGER.track()} />
);
