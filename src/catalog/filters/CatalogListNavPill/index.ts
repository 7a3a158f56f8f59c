export { CatalogListNavPill, type CatalogListNavPillProps } from "./CatalogListNavPill";
