export { ProgressLoader } from "./ProgressLoader";
