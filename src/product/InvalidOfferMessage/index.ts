export { InvalidOfferMessage } from "./InvalidOfferMessage";
