export { ReviewSuccessScreen as default, type ReviewSuccessScreenProps } from "./ReviewSuccessScreen";
