export { FrequentlyBoughtTogether, type FrequentlyBoughtTogetherProps } from "./FrequentlyBoughtTogether";
