export { FreebieHeader } from "./FreebieHeader";
