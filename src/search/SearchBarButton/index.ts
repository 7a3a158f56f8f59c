export type { AnimatedSearchConfig } from "./RollingPlaceholder";
export { SearchBarButton } from "./SearchBarButton";
