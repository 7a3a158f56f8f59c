export { AddressMap as Map, type MapProps } from "./Map";
