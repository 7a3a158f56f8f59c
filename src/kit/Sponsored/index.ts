export { type AdLabel, Sponsored } from "./Sponsored";
