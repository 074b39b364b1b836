/*
 * Wraps `CommonIntegration` once for each of three providers. A wrapper passes its row props on
 * and adds the provider's logo and texts, so how a row behaves is decided in `CommonIntegration`
 * and only words and picture differ here.
 */
import { CommonIntegration } from "./CommonIntegration";
import type { IntegrationRowProps } from "./Integration";

/**
 * Spread after `row`, so these two texts win over row props of the same name. With "Climate
 * FieldView" the second reads "All new activities will be imported into Graindel Zuvu from Climate
 * FieldView."
 */
const describe = (owner: string) => ({
  automaticFieldImportText: `All new field boundaries will be imported into Graindel Zuvu from ${owner}.`,
  automaticModalCopy: `All new activities will be imported into Graindel Zuvu from ${owner}.`,
});

export const ClimateFieldViewIntegration = (row: IntegrationRowProps) => (
  <CommonIntegration
    {...row}
    {...describe("Climate FieldView")}
    integrationImgSrc="/images/integrations/climateFieldView.png"
    mainCopy="Automatically import data from Climate FieldView into Graindel Zuvu."
  />
);

export const CNHIndustrialIntegration = (row: IntegrationRowProps) => (
  <CommonIntegration
    {...row}
    {...describe("CNH Industrial and New Holland PLM Connect")}
    integrationImgSrc="/images/integrations/cnhi.png"
    mainCopy="Automatically import data from Case AFS Connect or New Holland PLM Connect into Graindel Zuvu."
  />
);

export const JohnDeereIntegration = (row: IntegrationRowProps) => (
  <CommonIntegration
    {...row}
    {...describe("John Deere Operations Center")}
    integrationImgSrc="/images/integrations/johnDeereWordmarkGreen.png"
    mainCopy="Automatically import data from John Deere Operations Center into Graindel Zuvu."
  />
);
