export {
  SupportTicketDetails,
  type SupportTicketDetailsProps,
  type SupportTicketing,
} from "./SupportTicketDetails";
