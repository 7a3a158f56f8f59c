export { InstantFreebieTag } from "./InstantFreebieTag";
