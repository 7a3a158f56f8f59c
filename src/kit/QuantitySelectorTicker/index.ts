export { QuantitySelectorTicker, type QuantitySelectorTickerProps } from "./QuantitySelectorTicker";
