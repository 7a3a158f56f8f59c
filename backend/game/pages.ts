/*
 * Makes the content pages around the game: banners for the match and league pages, and the help
 * texts with their questions and answers. Everything here is a function of the asker, so language
 * and banner are settled when a page is asked for, not when the module loads. The texts go through
 * one builder, texts, which takes a path and its answers and returns such a function.
 */
import { type Asker, campaignBanner, page, section, speakTo } from "../pages/pieces";
import type { Position, StaticPage } from "../pages/records";
import type { CampaignName } from "../pictures/campaigns";
import type { Shape } from "../pictures/posters";

/**
 * The second argument of section is the ground, which texts sets to white; it is left undefined
 * here to reach the position behind it.
 */
const banner = (position: Position, name: CampaignName, shape: Shape, asker: Asker) =>
  section(
    [{ type: "bannerModuleStrip", banners: [campaignBanner(name, shape, asker, "zur")] }],
    undefined,
    position,
  );

/** Above and below the matches of the day. */
export const gameCms = (asker: Asker): StaticPage =>
  page("/saudi-pro-league", [
    banner("top", "fan-shop", "strip", asker),
    banner("bottom", "fan-shop", "bar", asker),
  ]);

/** On the pages of the league. */
export const leagueCms = (asker: Asker): StaticPage =>
  page("/zur", [banner("bottom", "fan-shop", "bar", asker)]);

/**
 * The order is fixed, as the pair is spread into say as its two arguments: swapped texts would
 * compile and show the wrong language.
 */
type Pair = readonly [en: string, ar: string];
/**
 * A row of a text page: the header, then the body that unfolds beneath it.
 */
type Answer = readonly [header: Pair, body: Pair];

/** Questions and answers on a light ground, within the game's dark frame. */
const texts =
  (path: string, answers: readonly Answer[]) =>
  (asker: Asker): StaticPage => {
    // Bound to the asker once, then used for all headers and bodies, so a page can't mix
    // languages.
    const say = speakTo(asker);
    // The first answer starts open and those after it folded, so the order of the list decides
    // what is read without a press.
    const rows = answers.map(([header, body], index) => ({
      header: say(...header),
      body: say(...body),
      isCollapsed: index > 0,
    }));
    // The path serves both as the address of the page and as the module's canonicalUrl, so the two
    // can't drift apart.
    return page(path, [section([{ type: "expandableTextModule", canonicalUrl: path, rows }], "#FFFFFF")]);
  };

/**
 * Each key equals the path given to texts without its slash; the two are written separately and
 * have to be changed together. The words also state rules that code keeps elsewhere, such as three
 * trophies for the very score and double for some matches, so a change to those rules needs a
 * change here, in both languages.
 */
export const gamePages: Record<string, (asker: Asker) => StaticPage> = {
  "zur-howtoplay": texts("/zur-howtoplay", [
    [
      ["Call the score", "توقّع النتيجة"],
      [
        "Set the goals of both teams with plus and minus and send your prediction. You can change it until kick-off. Matches open a week ahead.",
        "حدّد أهداف الفريقين بعلامتي الزائد والناقص ثم أرسل توقّعك. يمكنك تغييره حتى انطلاق المباراة. تُفتح المباريات قبل أسبوع من موعدها.",
      ],
    ],
    [
      ["Win trophies", "اربح الكؤوس"],
      [
        "The very score brings three trophies, the right winner one. Matches with the gold badge count double.",
        "النتيجة الصحيحة بالضبط تمنحك ثلاث كؤوس، والفائز الصحيح كأسًا واحدة. المباريات ذات الشارة الذهبية تُحسب مرتين.",
      ],
    ],
    [
      ["Climb the levels", "اصعد المستويات"],
      [
        "Trophies lift you from Rookie to Legend. Each new level unlocks credit for your next order.",
        "ترفعك الكؤوس من Rookie إلى Legend، ومع كل مستوى جديد رصيد لطلبك التالي.",
      ],
    ],
  ]),
  "zur-tncs": texts("/zur-tncs", [
    [
      ["Who can play", "من يمكنه اللعب"],
      [
        "Everybody with an account in the Emirates or Saudi Arabia who is 18 or older. One account for each person.",
        "كل من لديه حساب في الإمارات أو السعودية وعمره 18 سنة أو أكثر. حساب واحد لكل شخص.",
      ],
    ],
    [
      ["Credit", "الرصيد"],
      [
        "Credit is paid into your wallet within a day. It can be spent in the app for 90 days, and isn't paid out.",
        "يصل الرصيد إلى محفظتك خلال يوم. يمكن إنفاقه في التطبيق لمدة 90 يومًا ولا يُصرف نقدًا.",
      ],
    ],
    [
      ["Matches that are called off", "المباريات الملغاة"],
      [
        "They bring no trophies. Predictions count again when the match has a new date.",
        "لا تمنح كؤوسًا. وتُحتسب التوقعات من جديد عند تحديد موعد جديد للمباراة.",
      ],
    ],
  ]),
  "zur-faqs": texts("/zur-faqs", [
    [
      ["How is my rank worked out?", "كيف يُحسب ترتيبي؟"],
      [
        "By your trophies. Among equals, whoever has more right scores is ahead. Ranks are new every morning.",
        "بعدد كؤوسك. وعند التساوي يتقدم من لديه نتائج صحيحة أكثر. يتجدد الترتيب كل صباح.",
      ],
    ],
    [
      ["Can I change my star team?", "هل يمكنني تغيير فريقي النجم؟"],
      ["No: true fans stay.", "لا، المشجع الحقيقي لا يتغيّر."],
    ],
    [
      ["Why is a match locked?", "لماذا المباراة مغلقة؟"],
      ["It opens a week before kick-off.", "تُفتح قبل أسبوع من انطلاقها."],
    ],
  ]),
};
