/*
 * Serves the chat about a returned item and the reporting of its seller. Messages live on the
 * return itself: sending stores the customer's words and, where there is one, a seller's reply
 * dated a few seconds ahead, and reading leaves out what is dated later than now. Routes that name
 * a return go through findReturn, so a number outside the caller's own returns ends in not found.
 * A report sets isReported on the same record, and sending is refused from then on, while reading
 * still works.
 */
import type { SellerConversation } from "../../src/returns/ReturnData";
import { badRequest, json, Refusal, type Routes, readFields } from "../http";
import { sellerOf } from "../orders/answers";
import { hasPhoto, newUploadAddress, viewAddress } from "../storedPhotos";
import { findReturn, type Message, returnsOf } from "./record";
import { chatWords, replies, reportReasons } from "./words";

const messaging = "/_svc/mp-aftersales-api-returnsexternal/messaging_center";
const answersAfter = 4000;
const longestMessage = 1000;

/**
 * The ampersand has to go first: done last, it would turn the "&lt;" made from "<" into
 * "&amp;lt;".
 */
const toMarkup = (text: string) =>
  text.replaceAll("&", "&amp;").replaceAll("<", "&lt;").replaceAll(">", "&gt;").replaceAll("\n", "<br>");

function readMessage({ content, type }: Record<string, unknown>): Pick<Message, "content" | "type"> {
  // An image whose photo hasn't arrived falls through to the next check and is refused there, as
  // its type isn't "text".
  if (type === "image" && hasPhoto(content)) return { content, type };
  if (type !== "text" || typeof content !== "string" || !content.trim()) throw badRequest();
  // Measured before escaping, so the stored markup may be longer than the limit.
  if (content.length > longestMessage) throw badRequest("That message is too long.", "الرسالة طويلة جدًا.");
  return { content: toMarkup(content), type };
}

export const routes: Routes = {
  [`GET ${messaging}/chat/*`]: (call) => {
    const one = findReturn(call, call.rest);
    const shown = one.messages.filter(({ at }) => at <= Date.now());
    one.readAt = Date.now();
    return json({
      sellerName: sellerOf(one.item, call),
      isReported: one.isReported === true,
      expectedResponse: chatWords.expected[call.language],
      messages: shown.map(({ sender, type, content, isSystem, at }) => ({
        sender,
        type,
        content: typeof content === "string" ? content : content[call.language],
        createdAt: new Date(at).toISOString(),
        isSystemMessage: isSystem === true,
      })),
    } satisfies SellerConversation);
  },
  [`POST ${messaging}/chat/send`]: (call) => {
    const fields = readFields(call);
    const { messages, isReported } = findReturn(call, fields.returnItemNr);
    if (isReported) {
      throw new Refusal(409, { en: "This conversation is closed.", ar: "هذه المحادثة مغلقة." });
    }
    const message = readMessage(fields);
    // Counted before the new message is added, and without the system's opening line, so a
    // customer's first message gets replies[0]. After the last reply the remainder leads back to
    // the first.
    const asked = messages.filter(({ sender, isSystem }) => sender === "customer" && !isSystem).length;
    const reply = message.type === "image" ? chatWords.picture : replies[asked % replies.length];
    messages.push({ ...message, sender: "customer", at: Date.now() });
    if (reply)
      messages.push({ sender: "seller", type: "text", content: reply, at: Date.now() + answersAfter });
    // Replies are dated ahead, so messages sent at 0 and 1000 ms are pushed as 0, 4000, 1000,
    // 5000. Sorting puts the second message before the first reply.
    messages.sort((one, other) => one.at - other.at);
    return json({});
  },
  [`POST ${messaging}/chat/get-signed-url`]: (call) => {
    findReturn(call, readFields(call).returnItemNr);
    return json({ url: newUploadAddress("returns") });
  },
  /** Only what was said in the customer's own conversations. */
  [`POST ${messaging}/chat/get-view-signed-url/`]: (call) => {
    const { fileKey } = readFields(call);
    const isOwn = returnsOf(call).some(({ messages }) => messages.some(({ content }) => content === fileKey));
    if (!isOwn || !hasPhoto(fileKey)) throw badRequest();
    return json({ url: viewAddress(fileKey) });
  },

  [`GET ${messaging}/report/reason_list`]: ({ language }) =>
    json({
      reasons: Object.entries(reportReasons).map(([code, name]) => ({ code, name: name[language] })),
    }),
  [`POST ${messaging}/report/create`]: (call) => {
    const fields = readFields(call);
    const { reasonCode, note } = fields;
    if (typeof reasonCode !== "string" || !Object.hasOwn(reportReasons, reasonCode)) throw badRequest();
    if (typeof note !== "string" || note.length > longestMessage) throw badRequest();
    findReturn(call, fields.returnItemNr).isReported = true;
    return json({});
  },
};
