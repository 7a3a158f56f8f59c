export { AddressMap as Map } from "./Map";
export type { MapHandle, MapProps } from "./MapProps";
