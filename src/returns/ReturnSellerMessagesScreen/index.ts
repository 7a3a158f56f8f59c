export {
  ReturnSellerMessagesScreen as default,
  type ReturnSellerMessagesScreenProps,
} from "./ReturnSellerMessagesScreen";
