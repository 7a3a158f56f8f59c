export { VIPGlobalInfoIcon } from "./VIPGlobalInfoIcon";
