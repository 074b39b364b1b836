export { ColorSpinner } from "./ColorSpinner";
export { InputLoader } from "./InputLoader";
export { Loader } from "./Loader";
export { SecondStep } from "./SecondStep";
