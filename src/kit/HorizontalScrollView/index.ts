export { HorizontalScrollView, type HorizontalScrollViewProps } from "./HorizontalScrollView";
