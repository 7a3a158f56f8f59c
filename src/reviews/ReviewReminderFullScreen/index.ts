export {
  ReviewReminderFullScreen as default,
  type ReviewReminderFullScreenProps,
} from "./ReviewReminderFullScreen";
