export { type Bestsellers, InstantBestsellersScreen as default } from "./InstantBestsellersScreen";
