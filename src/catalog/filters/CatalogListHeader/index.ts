export { CatalogListHeader } from "./CatalogListHeader";
