// What the features add to the app's tables. It comes when the first home is there, or when something asks for it.
import "./lateParts";
import "./moreModules";

export { links } from "./links";
export { screens } from "./screens";
export { slices } from "./slices";
export { texts } from "./texts";
export { workers } from "./workers";
