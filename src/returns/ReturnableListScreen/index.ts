export { ReturnableListScreen as default, type ReturnableListScreenProps } from "./ReturnableListScreen";
