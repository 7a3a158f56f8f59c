export { createPlaceholder } from "./PlaceholderScreen";
