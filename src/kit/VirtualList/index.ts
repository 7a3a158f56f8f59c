export type { ViewabilityConfigCallbackPair, ViewToken } from "./Viewability";
export { VirtualList } from "./VirtualList";
export type {
  RowInfo,
  RowLayout,
  VirtualListHandle,
  VirtualListProps,
} from "./VirtualListProps";
