export { ReturnSuccessScreen as default, type ReturnSuccessScreenProps } from "./ReturnSuccessScreen";
