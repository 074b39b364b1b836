export { Col } from "./Col";
export { Grid } from "./Grid";
export { Row } from "./Row";
