export { OptimizedItem, type OptimizedItemProps } from "./OptimizedItem";
