export { InstantSearchBarButton } from "./InstantSearchBarButton";
