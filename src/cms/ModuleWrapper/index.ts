export { EmptyRow, FrameOfRow } from "./EmptyRow";
export { ModuleWrapper, type ModuleWrapperProps } from "./ModuleWrapper";
