export { Zuvira, type ZuviraProps } from "./Zuvira";
