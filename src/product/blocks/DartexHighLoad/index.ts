export { DartexHighLoad } from "./DartexHighLoad";
