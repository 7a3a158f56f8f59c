export type { AnimatedSearchConfig } from "./RollingPlaceholder";
export { SearchBarButton, type SearchBarButtonProps } from "./SearchBarButton";
