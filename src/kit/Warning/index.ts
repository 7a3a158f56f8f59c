export { Warning } from "./Warning";
