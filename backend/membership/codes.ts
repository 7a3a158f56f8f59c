import { signedInCustomer } from "../customer";
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";

/** Friends who invite, by their codes. */
const friends: Readonly<Record<string, { en: string; ar: string }>> = {
  OMAR60: { en: "Omar", ar: "عمر" },
  SARA60: { en: "Sara", ar: "سارة" },
};

/** The code that a customer invites others with. */
export const ownCode = (call: Call): string =>
  `${(signedInCustomer(call)?.firstName ?? "ZARN").toUpperCase().replace(/[^A-Z]/g, "") || "ZARN"}60`;

export const isInvitation = (code: unknown, call: Call): boolean =>
  typeof code === "string" &&
  Object.hasOwn(friends, code.toUpperCase()) &&
  code.toUpperCase() !== ownCode(call);

export function judge(code: string, call: Call): { isValid: boolean; message: string } {
  const say = speakTo(call);
  if (isInvitation(code, call)) {
    const friend = friends[code.toUpperCase()];
    return {
      isValid: true,
      message: say(`A present from ${friend?.en}: 60 days free.`, `هدية من ${friend?.ar}: 60 يومًا مجانًا.`),
    };
  }
  return {
    isValid: false,
    message:
      code.toUpperCase() === ownCode(call)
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
