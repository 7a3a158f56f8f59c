export { ModuleRows } from "./ModuleRows";
