export { BrandTile } from "./BrandTile";
