export { isNotAsDescribed, NotAsDescribed } from "./NotAsDescribed";
