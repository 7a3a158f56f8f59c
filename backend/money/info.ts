/*
 * Gathers what the app needs to open Money: balances, limits, banners, texts and the amounts to
 * choose from. The purse holds hundredths and amountOf converts them at the very end. A guest gets
 * the same shape with both balances at zero, and no purse is opened for them, here or in limitOf.
 */
import type { MoneyInfoData } from "../../marketplaces/money/MoneyData";
import { currentAccount } from "../accounts";
import { amountOf } from "../cart/money";
import { creditsLeft } from "../credits";
import type { Call } from "../http";
import { pictures } from "../pictures/addresses";
import { coffee } from "./friends";
import { limitOf } from "./limits";
import { purseOf } from "./purse";
import { movementsOf, requestsOf } from "./transfers";

/**
 * Both languages need the same keys, as infoOf takes one of them whole and passes its parts on.
 */
const texts = {
  en: {
    content: [
      {
        title: "What can I transfer?",
        description: "Whatever you topped up by card or received from friends.",
      },
      {
        title: "What can't I transfer?",
        description: "Presents, refunds and cashback: they're your credits for orders.",
      },
    ],
    imageTitle: "Your credits for orders are good in every shop of the app",
    invitation: {
      alert: "Not on Money yet: they get an invitation",
      title: "We've sent an invitation along",
      description:
        "Your friend has no account yet. We've invited them by message. If they don't join within 14 days, the credits come back to you.",
    },
  },
  ar: {
    content: [
      { title: "ما الذي يمكنني تحويله؟", description: "كل ما شحنته بالبطاقة أو استلمته من أصدقائك." },
      {
        title: "ما الذي لا يمكن تحويله؟",
        description: "الهدايا والمبالغ المستردة والاسترداد النقدي، فهي رصيد لطلباتك.",
      },
    ],
    imageTitle: "رصيد طلباتك صالح في جميع متاجر التطبيق",
    invitation: {
      alert: "ليس على موني بعد: ستصله دعوة",
      title: "أرسلنا دعوة معه",
      description: "ليس لدى صديقك حساب بعد. دعوناه برسالة، وإن لم ينضم خلال 14 يومًا يعود الرصيد إليك.",
    },
  },
};

/** What was given for shopping counts to the total, but can't be sent. Guests see what there is to see. */
export function infoOf(call: Call): MoneyInfoData {
  const { language, country } = call;
  const { content, imageTitle, invitation } = texts[language];
  const isCustomer = currentAccount(call) !== undefined;
  if (isCustomer) {
    // Both results are dropped: the calls stand here for what they do on the way, so keep them
    // ahead of the line that reads the purse's sum.
    movementsOf(call);
    requestsOf(call);
  }
  const own = isCustomer ? purseOf(call).sum : 0;
  const banner = (name: "money-split" | "money-top-up", targetUrl: string) => ({
    imageUrl: pictures.banner(`bar/${name}`, language),
    targetUrl,
  });
  // With 12000 hundredths in the purse and 3000 left for shopping, the total is 150 and 120 can be
  // sent. Amounts to choose from are fixed figures in the country's own currency, not converted:
  // Egypt's go up to 2000 and get a sixth digit on the pad.
  return {
    totalBalance: amountOf(own + (isCustomer ? creditsLeft(call) : 0)),
    transferableBalance: amountOf(own),
    limits: {
      send: limitOf(call, "send"),
      topup: limitOf(call, "topup"),
      request: limitOf(call, "request"),
      maxMessageLen: 30,
      maxPadDigits: country === "EG" ? 6 : 5,
      recentsCount: 6,
    },
    banners: [banner("money-split", "/faq"), banner("money-top-up", "/topup")],
    tooltip: { content, imageTitle, image: pictures.banner("bar/big-weekend", language) },
    invitation,
    prefilledAmounts: country === "EG" ? [200, 500, 1000, 2000] : [20, 50, 100, 200],
    coffee: { name: coffee.name, email: coffee.email, customerCode: coffee.customerCode },
  };
}
