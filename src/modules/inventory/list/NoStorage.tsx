import { Button } from "@/components/ro-ru/button";
import { BlankSlate } from "@/components/ro-ru/display";
import { usePermissions } from "@/hooks";

/** The page of a farm without bins. */
export const NoStorage = () => (
  <BlankSlate>
    <img
      src="/images/blank_slate/storage-blank-slate.svg"
      alt="Easily record your grain storage transactions"
      width={240}
      height={160}
    />
    <h2 style={{ margin: "1rem 0", lineHeight: 1.25 }}>
      Easily manage your harvest, grain storage, and sales
    </h2>
    {usePermissions().canWrite("storage") && (
      <Button color="primary" href="#resources/bins">
        Add Storage
      </Button>
    )}
  </BlankSlate>
);
