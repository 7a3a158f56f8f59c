export { CodeComponent } from "./CodeComponent";
