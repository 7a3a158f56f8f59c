export {
  ReviewReminderSuccessScreen as default,
  type ReviewReminderSuccessScreenProps,
} from "./ReviewReminderSuccessScreen";
