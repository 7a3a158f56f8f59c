export { ReviewReminderScreen as default, type ReviewReminderScreenProps } from "./ReviewReminderScreen";
