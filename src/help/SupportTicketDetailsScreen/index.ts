export {
  SupportTicketDetailsScreen as default,
  type SupportTicketDetailsScreenProps,
} from "./SupportTicketDetailsScreen";
