export { CardInputs } from "./CardInputs";
