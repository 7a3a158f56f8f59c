export { InstantProductLabel } from "./InstantProductLabel";
