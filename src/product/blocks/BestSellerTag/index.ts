export { BestSellerTag } from "./BestSellerTag";
