export { GameCardsLandingScreen as default } from "./GameCardsLandingScreen";
