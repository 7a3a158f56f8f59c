export { GiftCardsFAQSection, type Question } from "./GiftCardsFAQSection";
