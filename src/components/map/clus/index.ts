export { CLU_ZOOM_LEVEL, ClusLayer } from "./ClusLayer";
