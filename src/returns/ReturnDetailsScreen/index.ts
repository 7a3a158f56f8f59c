export { ReturnDetailsScreen as default, type ReturnDetailsScreenProps } from "./ReturnDetailsScreen";
