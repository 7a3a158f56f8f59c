/*
 * Takes the customer to the cart through an in-app deep link.
 */
import { EventEmitter } from "../../../../src/links/EventEmitter";

export const openCart = () => EventEmitter.handleDeepLink({ link: "/cart", payload: "inAppDeepLink" });
