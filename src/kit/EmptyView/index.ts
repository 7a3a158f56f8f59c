export { EmptyView, type EmptyViewProps, type EmptyViewType } from "./EmptyView";
export { typeData } from "./typeData";
export { ZarnEmptyView } from "./ZarnEmptyView";
