export { type FloatingCatalogPage, InstantFloatingCatalogButton } from "./InstantFloatingCatalogButton";
