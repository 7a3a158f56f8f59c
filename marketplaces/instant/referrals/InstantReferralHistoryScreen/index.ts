export { InstantReferralHistoryScreen as default } from "./InstantReferralHistoryScreen";
