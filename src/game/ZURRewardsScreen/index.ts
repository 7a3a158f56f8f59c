export { ZURRewardsScreen as default } from "./ZURRewardsScreen";
