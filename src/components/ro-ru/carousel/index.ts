export { Carousel } from "./Carousel";
export { Slide } from "./Slide";
