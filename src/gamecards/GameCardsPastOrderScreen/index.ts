export {
  GameCardsPastOrderScreen as default,
  type GameCardsPastOrderScreenProps,
} from "./GameCardsPastOrderScreen";
