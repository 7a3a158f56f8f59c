export {
  OptimizedFlatList,
  type OptimizedFlatListHandle,
  type OptimizedFlatListProps,
} from "./OptimizedFlatList";
