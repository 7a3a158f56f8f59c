export { CountrySelectScreen as default } from "./CountrySelectScreen";
