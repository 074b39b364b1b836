import type { ReactNode } from "react";
import { Button } from "@/components/ro-ru/button";
import { Spacing } from "@/components/ro-ru/constants";
import { Cluster } from "@/components/ro-ru/page";
import { usePermissions } from "@/hooks";

interface EquipmentSectionProps {
  title: string;
  buttonText: string;
  onAdd: () => void;
  children: ReactNode;
}

/** A part of the equipment pages: its heading, the button that adds to it, and what it holds. */
export const EquipmentSection = ({ buttonText, children, onAdd, title }: EquipmentSectionProps) => (
  <section style={{ marginBottom: Spacing.xlarge }}>
    <Cluster as="header" between style={{ flexWrap: "wrap", marginBottom: Spacing.regular }}>
      <h2 style={{ margin: 0 }}>{title}</h2>
      {usePermissions().canWrite("equipment") && <Button onClick={onAdd}>{buttonText}</Button>}
    </Cluster>
    {children}
  </section>
);
