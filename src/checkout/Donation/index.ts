export { Donation, type DonationProps } from "./Donation";
