export { CountrySelector } from "./CountrySelector";
