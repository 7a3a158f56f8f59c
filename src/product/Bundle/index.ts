export { Bundle } from "./Bundle";
