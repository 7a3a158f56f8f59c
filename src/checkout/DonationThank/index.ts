export { DonationThank, type DonationThankProps } from "./DonationThank";
