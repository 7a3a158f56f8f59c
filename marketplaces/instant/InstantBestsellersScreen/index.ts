export { InstantBestsellersScreen as default } from "./InstantBestsellersScreen";
