export { InstantCatalogFilterPills } from "./InstantCatalogFilterPills";
