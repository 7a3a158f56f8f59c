export { EmptyRow } from "./EmptyRow";
export { ModuleWrapper, type ModuleWrapperProps } from "./ModuleWrapper";
