export { SpinTheWheelRewardItem } from "./SpinTheWheelRewardItem";
