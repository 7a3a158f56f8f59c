export { GooglePlacesScreen as default, type GooglePlacesScreenProps } from "./GooglePlacesScreen";
