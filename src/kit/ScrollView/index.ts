export { ScrollView, type ScrollViewHandle, type ScrollViewProps } from "./ScrollView";
