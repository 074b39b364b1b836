/** The library has no types of its own. */
declare module "shpjs" {
  import type { FeatureCollection, Geometry } from "geojson";

  type Bytes = Uint8Array;

  /** Without a geometry for the rows that have none. */
  const readShapefile: (parts: {
    shp: Bytes;
    dbf?: Bytes;
    prj?: Bytes;
    cpg?: Bytes;
  }) => Promise<FeatureCollection<Geometry | null>>;
  export default readShapefile;
}
