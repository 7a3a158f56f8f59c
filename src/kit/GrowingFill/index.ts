export { GrowingFill } from "./GrowingFill";
