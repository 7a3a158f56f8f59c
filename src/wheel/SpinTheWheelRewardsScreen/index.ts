export { SpinTheWheelRewardsScreen as default } from "./SpinTheWheelRewardsScreen";
