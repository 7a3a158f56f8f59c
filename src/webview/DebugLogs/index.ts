export { DebugLogs } from "./DebugLogs";
