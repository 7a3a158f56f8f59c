export { SearchBarButton } from "./SearchBarButton";
