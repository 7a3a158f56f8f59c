export { MoneyContactsScreen as default, type MoneyContactsScreenProps } from "./MoneyContactsScreen";
