export { MoveToZarnButton } from "./MoveToZarnButton";
