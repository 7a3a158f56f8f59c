export { FlatList, type FlatListHandle, type FlatListProps } from "./FlatList";
