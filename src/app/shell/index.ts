export { AppComponent } from "./AppComponent";
