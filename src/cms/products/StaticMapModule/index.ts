export { type StaticMap, StaticMapModule } from "./StaticMapModule";
