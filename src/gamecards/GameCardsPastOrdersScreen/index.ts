export { GameCardsPastOrdersScreen as default } from "./GameCardsPastOrdersScreen";
