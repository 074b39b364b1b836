interface PercentProductionProps {
  category: "hedged" | "sold";
  percentage?: number | string | null;
  quantity?: number | null;
}

/** How much of a crop is under contract, in words. */
export const PercentProduction = ({ category, percentage, quantity }: PercentProductionProps) =>
  Number(percentage) === 0 && Number(quantity) > 0
    ? `Less than 1% total production ${category}`
    : `${percentage}% of total production ${category}`;
