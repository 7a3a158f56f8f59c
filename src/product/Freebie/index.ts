export { Freebie } from "./Freebie";
