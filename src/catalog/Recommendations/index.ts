export { Recommendations } from "./Recommendations";
