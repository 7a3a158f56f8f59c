export { InstantFreebiesList } from "./InstantFreebiesList";
