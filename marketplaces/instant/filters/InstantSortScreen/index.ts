export { InstantSortScreen as default, type InstantSortScreenProps } from "./InstantSortScreen";
