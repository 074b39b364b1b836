export { Clus } from "./Clus";
export { CLU_ZOOM_LEVEL, ClusLayer } from "./ClusLayer";
