export { InstantCrossMPScreen as default, type InstantCrossMPScreenProps } from "./InstantCrossMPScreen";
