export { OrderPhoneVerification } from "./OrderPhoneVerification";
