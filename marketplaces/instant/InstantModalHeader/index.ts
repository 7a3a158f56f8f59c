export { InstantModalHeader } from "./InstantModalHeader";
