export {
  AddressMapScreen as default,
  type AddressMapScreenProps,
  type MapPick,
} from "./AddressMapScreen";
