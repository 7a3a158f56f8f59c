export {
  SupportTicketSuccessScreen as default,
  type SupportTicketSuccessScreenProps,
} from "./SupportTicketSuccessScreen";
