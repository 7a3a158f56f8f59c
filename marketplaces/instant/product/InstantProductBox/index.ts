export { InstantProductBox } from "./InstantProductBox";
