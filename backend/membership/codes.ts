import type { CustomerData } from "../../src/marketplace/WhoamiData";
import { customerOf, signedInCustomer } from "../customer";
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";
import type { Words } from "../words";

interface Friend extends Words {
  /** Whose code it is. */
  id?: CustomerData["id"];
}

/** Who invites others, by their codes. Those who are invited have phones of their own. */
const friends = new Map<string, Friend>([
  ["OMAR60", { en: "Omar", ar: "عمر" }],
  ["SARA60", { en: "Sara", ar: "سارة" }],
]);

/** Makes the code that a customer invites others with, "LAYLA4821", and knows it from then on. */
export function issueCode(call: Call): string {
  const { firstName = "", id } = customerOf(call);
  const code = `${firstName.toUpperCase().replace(/[^A-Z]/g, "") || "ZARN"}${String(id).slice(-4)}`;
  const name = firstName ? { en: firstName, ar: firstName } : { en: "a friend", ar: "صديق" };
  friends.set(code, { ...name, id });
  return code;
}

/** Also one from before the customer took another name. */
function isOwn(code: string, call: Call): boolean {
  const id = signedInCustomer(call)?.id;
  return id !== undefined && friends.get(code.toUpperCase())?.id === id;
}

export const isInvitation = (code: unknown, call: Call): boolean =>
  typeof code === "string" && friends.has(code.toUpperCase()) && !isOwn(code, call);

export function judge(code: string, call: Call): { isValid: boolean; message: string } {
  const say = speakTo(call);
  if (isInvitation(code, call)) {
    const friend = friends.get(code.toUpperCase());
    return {
      isValid: true,
      message: say(`A present from ${friend?.en}: 60 days free.`, `هدية من ${friend?.ar}: 60 يومًا مجانًا.`),
    };
  }
  return {
    isValid: false,
    message: isOwn(code, call)
      ? say("That's your own code. Send it to a friend.", "هذا رمزك أنت. أرسله إلى صديق.")
      : say("We don't know this code.", "هذا الرمز غير معروف لدينا."),
  };
}

/** Partners' presents, by campaign. */
export const partners = {
  coffee: {
    name: { en: "Qahwa House", ar: "بيت القهوة" },
    prefix: "QAHWA",
    link: "https://www.qahwa-house.example/zarn",
  },
};
