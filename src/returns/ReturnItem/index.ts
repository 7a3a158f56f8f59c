export { ReturnItem } from "./ReturnItem";
