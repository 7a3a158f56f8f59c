export { FormQuantityTicker, type FormQuantityTickerProps } from "./FormQuantityTicker";
