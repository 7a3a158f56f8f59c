export { useExpansion } from "./useExpansion";
