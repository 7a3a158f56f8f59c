export { HTZarnOneMovBanner } from "./HTZarnOneMovBanner";
export { HTZarnOneMovWidget } from "./HTZarnOneMovWidget";
