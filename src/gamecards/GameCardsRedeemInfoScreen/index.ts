export {
  GameCardsRedeemInfoScreen as default,
  type GameCardsRedeemInfoScreenProps,
} from "./GameCardsRedeemInfoScreen";
