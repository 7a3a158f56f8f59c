/*
 * Builds the page of a show as one HTML string, with its styles, video, product cards and script.
 * The product list goes in twice, as cards in the markup and as JSON in the script, and the script
 * pairs the two by position, so both must keep the same order. What the viewer taps is posted to
 * the page's own window as a message. Nothing in the page listens for these messages: adding to
 * the cart or opening a product is left to whoever receives them.
 */
import { cdn, pictures } from "../pictures/addresses";
import type { Language } from "../words";

/**
 * What a card shows and what its messages carry. The card prints name, picture and price; link, id
 * and the two numbers are used by the script alone.
 */
export interface ShownProduct {
  id: string;
  link: string;
  name: string;
  picture: string;
  /**
   * Finished words with the currency in them, printed as they stand. The messages send the two
   * numbers below instead.
   */
  price: string;
  original: number;
  discounted: number;
}

/**
 * With satisfies, the compiler asks for an entry for each language yet keeps the exact fields,
 * which card relies on for its text. The words go unchanged into markup, attributes and
 * double-quoted script strings, so a double quote or a tag in them would break the page.
 */
const words = {
  en: {
    title: "Tonight's show",
    live: "Live",
    watching: "2,381 watching",
    add: "Add",
    added: "Added",
    save: "Save",
    cart: "Cart",
    deals: "All of today's deals",
    comments: [
      "Hala: That colour!",
      "Omar: Does it come with a charger?",
      "Host: It does, Omar",
      "Sara: Mine came today 😍",
    ],
  },
  ar: {
    title: "عرض الليلة",
    live: "مباشر",
    watching: "2,381 يشاهدون",
    add: "أضف",
    added: "أُضيف",
    save: "احفظ",
    cart: "العربة",
    deals: "كل عروض اليوم",
    comments: ["هلا: ما أجمل اللون!", "عمر: هل يأتي مع شاحن؟", "المقدّمة: نعم يا عمر", "سارة: وصلني اليوم 😍"],
  },
} satisfies Record<Language, object>;

/**
 * The layers are fixed to the edges of the window, so they lie over the video and don't push each
 * other. Their distances from the bottom belong together: the deals button starts at 12 and is at
 * least 40 high, so it reaches 52, and the shelf starts at 60. Alignment uses start instead of
 * left, so it follows the page's direction in Arabic.
 */
const style = `
  * { box-sizing: border-box }
  body { margin: 0; height: 100vh; overflow: hidden; font: 14px/1.4 system-ui, sans-serif; color: #fff; background: #101014 }
  button { font: inherit; border: 0; cursor: pointer }
  video { position: fixed; inset: 0; width: 100%; height: 100%; object-fit: cover; opacity: .75 }
  header { position: fixed; inset: 0 0 auto; display: flex; align-items: center; gap: 8px; padding: 16px }
  h1 { flex: 1; margin: 0; font-size: 17px }
  .live { padding: 3px 9px; border-radius: 6px; font-weight: 700; background: #de1122 }
  .round { width: 44px; height: 44px; padding: 9px; border-radius: 50%; background: #0009 }
  .round img { width: 26px; height: 26px; background: none }
  .talk { position: fixed; inset: auto 16px 232px; display: grid; gap: 6px; justify-items: start }
  .talk p { margin: 0; padding: 6px 12px; border-radius: 16px; background: #0009 }
  .shelf { position: fixed; inset: auto 0 60px; display: flex; gap: 10px; padding: 0 16px; overflow-x: auto; scrollbar-width: none }
  article { position: relative; flex: 0 0 232px; display: flex; gap: 10px; padding: 10px; border-radius: 16px; color: #1d1e24; background: #fff }
  article > button { padding: 0; text-align: start; background: none; color: inherit }
  article img { width: 84px; height: 84px; border-radius: 10px; object-fit: contain; background: #f3f4f8 }
  .name { display: -webkit-box; height: 38px; overflow: hidden; -webkit-line-clamp: 2; -webkit-box-orient: vertical }
  .buy { display: flex; align-items: center; gap: 6px; margin-top: 8px }
  .add { min-height: 32px; padding: 0 14px; border-radius: 16px; font-weight: 600; color: #fff; background: #2f56c9 }
  .heart { width: 32px; height: 32px; border-radius: 50%; font-size: 18px; line-height: 1; color: #c9316f; background: #fdeef4 }
  .deals { position: fixed; inset: auto 16px 12px; min-height: 40px; border-radius: 20px; font-weight: 600; color: #1d1e24; background: #ffe04a }
`;

/**
 * The script takes the buttons of a card by their order: open, add, heart. A new button between
 * them would shift the handlers. The state of a like is kept in aria-pressed alone, so each load
 * begins with nothing liked.
 */
const card = ({ name, picture, price }: ShownProduct, text: (typeof words)[Language]) => `<article>
  <button class="open" aria-label="${name}"><img src="${picture}" alt=""></button>
  <div><div class="name">${name}</div><b>${price}</b>
  <div class="buy"><button class="add">${text.add}</button>
  <button class="heart" aria-pressed="false" aria-label="${text.save}">♡</button></div></div>
</article>`;

/** The player of a show, as a vendor would bring it: it tells its own window what the viewer does. */
export function player(products: readonly ShownProduct[], language: Language): string {
  const text = words[language];
  const data = JSON.stringify(products).replaceAll("<", "\\u003c");
  // The script comes last, so the cards and buttons exist when it looks them up. The video is
  // muted and plays inline, as browsers ask before they let it start by itself. The cart button
  // passes no product, so its message has no id, link or item; the deals button passes only a
  // link, so its id and prices are undefined.
  return `<!doctype html>
<html lang="${language}" dir="${language === "ar" ? "rtl" : "ltr"}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width,initial-scale=1">
<title>${text.title}</title>
<style>${style}</style>
<video src="${cdn}/video/showreel.mp4" autoplay muted loop playsinline></video>
<header>
  <span class="live">${text.live}</span><h1>${text.title}<br><small>${text.watching}</small></h1>
  <button class="round" id="cart" aria-label="${text.cart}"><img src="${pictures.emoji("1f6d2")}" alt=""></button>
</header>
<div class="talk">${text.comments.map((comment) => `<p>${comment}</p>`).join("")}</div>
<div class="shelf">${products.map((product) => card(product, text)).join("")}</div>
<button class="deals">${text.deals}</button>
<script>
  const products = ${data};
  const tell = (target, action, product) =>
    window.postMessage({
      sender: "LiSA", target, action,
      additional: { action: product?.link, id: product?.id, showId: "tonight" },
      item: product && { price: { original: { value: product.original }, discounted: { value: product.discounted } } },
    });
  document.querySelectorAll("article").forEach((card, index) => {
    const product = products[index];
    const [open, add, heart] = card.querySelectorAll("button");
    open.onclick = () => tell("carousel.item", "click", product);
    add.onclick = () => {
      tell("carousel.item", "cta", product);
      add.textContent = "${text.added}";
      setTimeout(() => (add.textContent = "${text.add}"), 2000);
    };
    heart.onclick = () => {
      const isLiked = heart.getAttribute("aria-pressed") === "true";
      tell("carousel.item", isLiked ? "like.revoke" : "like.grant", product);
      heart.setAttribute("aria-pressed", String(!isLiked));
      heart.textContent = isLiked ? "♡" : "♥";
    };
  });
  document.getElementById("cart").onclick = () => tell("cart", "view");
  document.querySelector(".deals").onclick = () =>
    tell("cta", "click", { link: "https://www.zarn.example/uae-${language}/deals" });
</script>
</html>`;
}
