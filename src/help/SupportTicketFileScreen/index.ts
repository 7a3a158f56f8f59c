export {
  SupportTicketFileScreen as default,
  type SupportTicketFileScreenProps,
} from "./SupportTicketFileScreen";
