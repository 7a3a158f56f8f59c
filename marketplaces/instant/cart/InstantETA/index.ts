export { InstantETA } from "./InstantETA";
