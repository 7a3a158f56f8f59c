export { OptionsSelection } from "./OptionsSelection";
