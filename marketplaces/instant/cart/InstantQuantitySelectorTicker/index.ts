export {
  InstantQuantitySelectorTicker,
  type InstantQuantitySelectorTickerProps,
} from "./InstantQuantitySelectorTicker";
