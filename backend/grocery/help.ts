/*
 * Answers a request for help on one grocery order with a title and a list of questions, each with
 * its own answer and buttons or with a direct action. The order is looked up by the rest of the
 * address, and its stage, worked out anew on each request, decides which questions are offered.
 * The entries are built first, in the language of the call, and the choice between the two lists
 * comes last.
 */
import type {
  GroceryHelpCenterContent,
  GroceryHelpCenterOption,
} from "../../marketplaces/daily/help/GroceryHelpCenterContent";
import { type Call, json, type Routes } from "../http";
import { speakTo } from "../pages/pieces";
import { findGroceryOrder, stageOf } from "./orderBook";

/** What people ask depends on how far their groceries are. */
function optionsFor(call: Call): GroceryHelpCenterOption[] {
  const say = speakTo(call);
  // The stage is read once and used twice: for the wording of the answer on changes, and for the
  // list that is returned at the end.
  const stage = stageOf(findGroceryOrder(call, call.rest));
  const look = { text: say("See the order", "عرض الطلب"), action: "order_details" };
  const phone = { text: say("Call us", "اتصل بنا"), action: "call_cs" };
  const report = { text: say("Report a problem", "الإبلاغ عن مشكلة"), action: "report_an_issue" };

  const where: GroceryHelpCenterOption = {
    text: say("Where are my groceries?", "أين مشترياتي؟"),
    content: {
      title: say("They are coming", "في الطريق إليك"),
      bodyText: say(
        "<p>We pack shortly before we deliver, so that everything is fresh. <b>The order shows how far we are.</b></p><p>Is it later than the time you chose? Then please call us.</p>",
        "<p>نجهّز الطلب قبل التوصيل بقليل ليصلك كل شيء طازجًا. <b>يعرض الطلب أين وصلنا.</b></p><p>هل تأخر عن الموعد الذي اخترته؟ اتصل بنا من فضلك.</p>",
      ),
      buttons: [phone, look],
    },
  };
  // Only onTheWay gets the words about the driver. For a delivered order this entry is built as
  // well, with the words about cancelling, but the return below leaves it out.
  const change: GroceryHelpCenterOption = {
    text: say("I want to change my order", "أريد تغيير طلبي"),
    content: {
      title: say("Take off what you don't need", "أزل ما لا تحتاجه"),
      bodyText:
        stage === "onTheWay"
          ? say(
              "<p>Your order has left already. What you don't want you can give back to the driver.</p>",
              "<p>غادر طلبك بالفعل. يمكنك إعادة ما لا تريده إلى السائق.</p>",
            )
          : say(
              "<p>Until something is packed you can cancel it: press <b>Cancel items</b> above your groceries.</p>",
              "<p>يمكنك إلغاء أي منتج قبل تجهيزه: اضغط <b>إلغاء منتجات</b> أعلى مشترياتك.</p>",
            ),
      buttons: [look],
    },
  };
  const money: GroceryHelpCenterOption = {
    text: say("When do I get my money back?", "متى أستعيد نقودي؟"),
    content: {
      title: say("At once", "فورًا"),
      bodyText: say(
        "<p>What you have paid for and didn't get is <b>in your credits</b>, and lowers what you pay next time.</p>",
        "<p>ما دفعته ولم يصلك موجود <b>في رصيدك</b>، ويخفّض ما تدفعه في المرة القادمة.</p>",
      ),
      buttons: [{ text: say("Continue shopping", "متابعة التسوق"), action: "exit" }],
    },
  };
  const problem: GroceryHelpCenterOption = {
    text: say("Something isn't fresh or is damaged", "منتج غير طازج أو تالف"),
    content: {
      title: say("We'll make it right", "سنصلح الأمر"),
      bodyText: say(
        "<p>Tell us which items, with a photo if you can. Small amounts are refunded at once.</p>",
        "<p>أخبرنا بالمنتجات، مع صورة إن أمكن. تُستردّ المبالغ الصغيرة فورًا.</p>",
      ),
      buttons: [phone, report],
    },
  };
  // Copies the report button and replaces its text, so the action stays report_an_issue. Having no
  // content, it leads straight to that action.
  const missing = { ...report, text: say("Something didn't come", "هناك منتج لم يصل") };
  // The order of the entries is the order shown. A delivered order gets four, starting with what
  // is missing; the other stages get three.
  return stage === "delivered" ? [missing, problem, money, phone] : [where, change, phone];
}

export const routes: Routes = {
  "GET /_svc/order/complaint/help-center/*": (call) =>
    json({
      title: speakTo(call)("How can we help?", "كيف يمكننا مساعدتك؟"),
      options: optionsFor(call),
    } satisfies GroceryHelpCenterContent),
};
