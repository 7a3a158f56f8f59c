export { Offers } from "./Offers";
