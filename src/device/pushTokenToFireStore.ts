import { platform } from "../../platform";
import { FirestoreManager } from "./FirestoreManager";

/** Lets the server push to this device for the customer who is signed in; "" for none. */
export async function pushTokenToFireStore(customerId: string): Promise<void> {
  try {
    const token = await platform.cloudMessaging.getToken();
    if (token) await FirestoreManager.push("push_tokens", { customer_id: customerId, push_token: token });
  } catch {
    // The next sign-in or start tries again.
  }
}
