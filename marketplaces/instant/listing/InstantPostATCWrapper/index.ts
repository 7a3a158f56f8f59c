export { InstantPostATCWrapper } from "./InstantPostATCWrapper";
