export { Loyalty } from "./Loyalty";
