import type { MouseEvent, ReactNode } from "react";
import { Link } from "@/components/ro-ru/link";
import { addressOf } from "@/lib/addressOf";

interface RainfallLinkProps {
  fieldId: number;
  className?: string;
  children: ReactNode;
}

/** The row around the link leads elsewhere. */
const keepFromRow = (event: MouseEvent) => event.stopPropagation();

/** Leads to the field's rainfall page. */
export const RainfallLink = ({ fieldId, className, children }: RainfallLinkProps) => (
  <Link
    href={addressOf.fieldAspect(fieldId, "rainfall")}
    className={className}
    onClick={keepFromRow}
  >
    {children}
  </Link>
);
