export { OptimizedView, type OptimizedViewProps } from "./OptimizedView";
