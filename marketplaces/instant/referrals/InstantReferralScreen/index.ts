export { InstantReferralScreen as default } from "./InstantReferralScreen";
