export { NotifyMe } from "./NotifyMe";
