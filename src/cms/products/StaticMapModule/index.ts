export { StaticMapModule } from "./StaticMapModule";
