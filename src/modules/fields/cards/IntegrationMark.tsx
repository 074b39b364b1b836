import { useHasMachineData } from "../useHasMachineData";

/** Marks a field that came from a machine-data provider. */
export const IntegrationMark = () =>
  useHasMachineData() && (
    <img
      alt="Imported from an integration"
      height={20}
      src="/images/fields/integration-arrow.svg"
      title="Imported from an integration"
      width={15}
    />
  );
