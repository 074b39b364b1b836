import { formatDate } from "@/lib/format";
import { isValidDate } from "@/lib/validation";

interface ContractDeliveryDateRangeProps {
  endDate?: string | null;
  startDate?: string | null;
}

/** The days between which grain is delivered, as far as they are known. */
export const ContractDeliveryDateRange = ({ endDate, startDate }: ContractDeliveryDateRangeProps) =>
  [startDate, endDate].filter(isValidDate).map(formatDate).join(" - ") || "--";
