export { EmptyView, type EmptyViewProps, type EmptyViewType } from "./EmptyView";
