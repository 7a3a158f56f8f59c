export { CustomerRatingInfo } from "./CustomerRatingInfo";
