/*
 * Holds the English and Arabic texts of the returns flow, and with them the small decision graph
 * that its questions form. A reason may name the question it starts with; from there the `yes` and
 * `no` of a question hold the code of the next one, and a missing code ends the chain. These links
 * are plain strings, so the compiler doesn't notice one that points to no question. The words for
 * states and stages are different: they are checked against `ReturnState` and `ReturnStage`, and a
 * state or stage added there fails to compile until it has its words here.
 */
import type { Words } from "../words";
import type { ReturnStage, ReturnState } from "./record";

/**
 * Both optional parts can be missing independently: `mind` has a question but no sub-reasons,
 * `other` has neither. Code that walks a reason has to cope with each case.
 */
interface Reason {
  name: Words;
  /** Those with `true` need a note. */
  subReasons?: Record<string, [name: Words, isNoteMandatory?: true]>;
  /** The code of the first question. */
  firstQuestion?: string;
}

/**
 * The keys are the codes of the reasons. Traced through `questions`: `broken` starts at `box`,
 * where yes leads to `parts` and no ends the chain; `size` and `mind` start at `tags`, where yes
 * ends it and no leads to `used`. A question that is renamed must be renamed in `firstQuestion`,
 * `yes` and `no` as well.
 */
export const reasons: Record<string, Reason> = {
  size: {
    name: { en: "The size is wrong", ar: "المقاس غير مناسب" },
    subReasons: {
      small: [{ en: "Too small", ar: "صغير جدًا" }],
      large: [{ en: "Too large", ar: "كبير جدًا" }],
    },
    firstQuestion: "tags",
  },
  broken: {
    name: { en: "It doesn't work, or is damaged", ar: "لا يعمل أو به تلف" },
    subReasons: {
      dead: [{ en: "It doesn't turn on", ar: "لا يعمل إطلاقًا" }],
      damaged: [{ en: "It came damaged", ar: "وصل تالفًا" }],
      other: [{ en: "Something else", ar: "أمر آخر" }, true],
    },
    firstQuestion: "box",
  },
  other: { name: { en: "It isn't what I ordered", ar: "ليس ما طلبته" } },
  mind: { name: { en: "I changed my mind", ar: "غيّرت رأيي" }, firstQuestion: "tags" },
};

/** Where an answer leads; nowhere at the end. */
export const questions: Record<string, { text: Words; yes?: string; no?: string }> = {
  tags: {
    text: { en: "Does it still have all its tags and seals?", ar: "هل ما زالت كل الملصقات والأختام عليه؟" },
    no: "used",
  },
  used: { text: { en: "Have you used it?", ar: "هل استعملته؟" } },
  box: { text: { en: "Do you still have the box?", ar: "هل ما زالت العلبة لديك؟" }, yes: "parts" },
  parts: { text: { en: "Is everything in it?", ar: "هل كل شيء بداخلها؟" } },
};

/**
 * The descriptions may carry `<b>` and have to be shown as markup, or the customer would see the
 * tags; the names are plain text. Keep the emphasis on the same part of the sentence in both
 * languages.
 */
export const statusWords: Record<ReturnState, { name: Words; description: Words }> = {
  submitted: {
    name: { en: "Submitted", ar: "تم الإرسال" },
    description: {
      en: "We're <b>looking at your return</b>. You'll hear from us within a day.",
      ar: "نحن <b>نراجع طلب الإرجاع</b>، وسنرد عليك خلال يوم.",
    },
  },
  approved: {
    name: { en: "Approved", ar: "تمت الموافقة" },
    description: {
      en: "A driver picks it up at your address. Your money is back <b>within three days</b> after that.",
      ar: "سيستلمه المندوب من عنوانك، وتستعيد أموالك <b>خلال ثلاثة أيام</b> بعد ذلك.",
    },
  },
  declined: {
    name: { en: "Declined", ar: "مرفوض" },
    description: {
      en: "What was used can't go back. <b>Ask the seller</b> if you see it differently.",
      ar: "لا يمكن إرجاع ما تم استعماله. <b>راسل البائع</b> إن كان لديك اعتراض.",
    },
  },
  cancelled: {
    name: { en: "Cancelled", ar: "ملغى" },
    description: {
      en: "You cancelled this return and keep the item.",
      ar: "ألغيت هذا الإرجاع وتحتفظ بالمنتج.",
    },
  },
};

/**
 * The 15 days and the three days are only words here, and nothing in these texts enforces them.
 * The three days also stand in `statusWords.approved`, so the two have to change together.
 */
export const policy: { title: Words; lines: readonly Words[] } = {
  title: { en: "Free returns within 15 days", ar: "إرجاع مجاني خلال 15 يومًا" },
  lines: [
    {
      en: "Unused, with its tags, box and everything in it",
      ar: "غير مستعمل، مع الملصقات والعلبة وكل محتوياتها",
    },
    { en: "A driver picks it up, free of charge", ar: "يستلمه المندوب مجانًا" },
    { en: "Your money is back within three days after that", ar: "تستعيد أموالك خلال ثلاثة أيام بعد ذلك" },
  ],
};

/**
 * `stageWords.refunded` speaks of the same document by this term in both languages, so that the
 * customer recognises it. Change them together.
 */
export const creditNote: Words = { en: "Credit note", ar: "إشعار الدائن" };

/**
 * `satisfies` checks that no stage is missing and still keeps the exact keys in the type. Unlike
 * the descriptions in `statusWords`, these are plain text without tags.
 */
export const stageWords = {
  submitted: {
    title: { en: "Return submitted", ar: "تم إرسال طلب الإرجاع" },
    description: { en: "We have your reason and your photos.", ar: "وصلنا السبب والصور." },
  },
  arranged: {
    title: { en: "Pick-up arranged", ar: "تم ترتيب الاستلام" },
    description: { en: "Keep the parcel ready for the driver.", ar: "جهّز الطرد للمندوب." },
  },
  picked_up: {
    title: { en: "Picked up", ar: "تم الاستلام" },
    description: { en: "It is on its way to the seller.", ar: "في طريقه إلى البائع." },
  },
  refunded: {
    title: { en: "Money returned", ar: "تمت إعادة المبلغ" },
    description: { en: "The credit note is with the return.", ar: "تجد إشعار الدائن مع طلب الإرجاع." },
  },
} satisfies Record<ReturnStage, { title: Words; description: Words }>;

/**
 * The exact keys stay known to the compiler, so a misspelt `chatWords` entry is an error where it
 * is used; a plain `Record<string, Words>` annotation would let it through.
 */
export const chatWords = {
  opened: {
    en: "Ask the seller anything about this return. Never share card numbers or codes.",
    ar: "اسأل البائع عن أي شيء يخص هذا الإرجاع. لا تشارك أرقام البطاقات أو الرموز.",
  },
  welcome: {
    en: "Hello! We're sorry that it wasn't right. Is there anything we can help with?",
    ar: "مرحبًا! نأسف لأن المنتج لم يكن مناسبًا. هل يمكننا مساعدتك؟",
  },
  picture: {
    en: "Thank you, the photo helps. We've added it to your return.",
    ar: "شكرًا، الصورة مفيدة. أضفناها إلى طلب الإرجاع.",
  },
  expected: { en: "Usually answers within a minute", ar: "يرد عادةً خلال دقيقة" },
} satisfies Record<string, Words>;

/** What the seller says in turn. */
export const replies: readonly Words[] = [
  {
    en: "Thank you for your message. Just hand it to the driver as it is, we take care of the rest.",
    ar: "شكرًا لرسالتك. سلّمه للمندوب كما هو وسنتولى الباقي.",
  },
  {
    en: "We checked: your money goes back <b>as soon as the parcel is with us</b>.",
    ar: "تأكدنا من ذلك: تستعيد أموالك <b>فور وصول الطرد إلينا</b>.",
  },
  { en: "Of course. Have a lovely day!", ar: "بالتأكيد. نتمنى لك يومًا سعيدًا!" },
];

/**
 * The keys are the codes and the words are what is shown for them. The type takes any string as a
 * key, so a code from outside has to be checked before its words are used.
 */
export const reportReasons: Record<string, Words> = {
  rude: { en: "Rude or offensive", ar: "كلام مسيء" },
  contact: { en: "Wants to talk or trade outside the app", ar: "يطلب التواصل أو البيع خارج التطبيق" },
  private: { en: "Asks for private details", ar: "يطلب معلومات خاصة" },
  other: { en: "Something else", ar: "أمر آخر" },
};

/**
 * As with `chatWords`, only the keys written here can be used, and each needs both languages.
 */
export const places = {
  home: { en: "Your address", ar: "عنوانك" },
  centre: { en: "Return centre", ar: "مركز المرتجعات" },
} satisfies Record<string, Words>;
