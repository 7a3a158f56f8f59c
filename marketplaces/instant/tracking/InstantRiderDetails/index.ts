export { InstantRiderDetails } from "./InstantRiderDetails";
