export { InstantReturnableItem } from "./InstantReturnableItem";
