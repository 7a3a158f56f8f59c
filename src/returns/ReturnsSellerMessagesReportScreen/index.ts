export {
  ReturnsSellerMessagesReportScreen as default,
  type ReturnsSellerMessagesReportScreenProps,
} from "./ReturnsSellerMessagesReportScreen";
