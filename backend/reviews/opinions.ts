/*
 * Supplies the sentences from which reviews are put together, in three languages, and picks the
 * set that suits a category. `opinionsOf` goes from the category to a subject and from there to
 * its opinions; sellers have a set of their own. The sets by subject hold only four and five
 * stars, while three and fewer are found in `complaints`, which is worded to fit any product.
 * Whoever builds a review therefore has to mix the two to reach an average below four. Headlines,
 * additions and names are independent of the subject and can be combined freely within one
 * language.
 */
import type { Category } from "../catalog/products";

/** In which customers write. */
export type Tongue = "en" | "ar" | "fr";

/** Stars, and what somebody who gave them writes in each language. The first sentence is the headline. */
export type Opinion = readonly [stars: number, en: string, ar: string, fr: string];

/**
 * Each text needs at least two sentences, since the first becomes the headline and the rest has to
 * stand without it. The languages say roughly the same but aren't literal translations, and each
 * has to make sense alone. A text is used for whatever falls under its subject, so it must not
 * mention anything that only some of those products have. The sets differ in length, from three
 * opinions for `pets` to five for `tech`, so an index has to be limited by the length of the set
 * in hand. `satisfies` checks each tuple and keeps the keys, from which `Subject` is made.
 */
const about = {
  tech: [
    [
      5,
      "Fast from the first minute. Set up in ten minutes, and everything simply works.",
      "سريع من أول دقيقة. جهّزته في عشر دقائق وكل شيء يعمل.",
      "Rapide dès la première minute. Installé en dix minutes, tout fonctionne.",
    ],
    [
      5,
      "The battery surprised me. I charge it every second night.",
      "البطارية فاجأتني. أشحنه كل ليلتين.",
      "La batterie m'a surpris. Je le charge une nuit sur deux.",
    ],
    [
      5,
      "Feels twice the price. The finish is clean and nothing rattles.",
      "يبدو بضعف سعره. التشطيب نظيف ولا شيء يهتز.",
      "On dirait le double du prix. Belle finition, rien ne bouge.",
    ],
    [
      4,
      "Very good, with one wish. A longer cable in the box would be nice.",
      "جيد جدًا مع أمنية واحدة. ليت السلك في العلبة أطول.",
      "Très bien, à un détail près. Un câble plus long serait le bienvenu.",
    ],
    [
      4,
      "Does what it says. The menus take a day to learn.",
      "يؤدي ما وُعد به. القوائم تحتاج يومًا لتتعلمها.",
      "Fait ce qu'il promet. Il faut une journée pour les menus.",
    ],
  ],
  home: [
    [
      5,
      "Looks lovely in our living room. Even my mother asked where it is from.",
      "يبدو جميلًا في غرفة الجلوس. حتى أمي سألت من أين هو.",
      "Superbe dans notre salon. Même ma mère a demandé d'où il vient.",
    ],
    [
      5,
      "Solid and well made. We use it every day and it still looks new.",
      "متين ومتقن الصنع. نستخدمه يوميًا وما زال كالجديد.",
      "Solide et bien fait. On s'en sert tous les jours, il paraît neuf.",
    ],
    [
      5,
      "Easy to clean. Two minutes with a cloth, and that's it.",
      "سهل التنظيف. دقيقتان بقطعة قماش وينتهي الأمر.",
      "Facile à nettoyer. Deux minutes avec un chiffon, c'est tout.",
    ],
    [
      4,
      "Good quality. The colour is a little warmer than on my screen.",
      "جودة جيدة. اللون أدفأ قليلًا مما يظهر على شاشتي.",
      "Bonne qualité. La couleur est un peu plus chaude qu'à l'écran.",
    ],
    [
      4,
      "Nice piece for the price. Measure your space before you order.",
      "قطعة جميلة مقابل السعر. قِس المكان قبل الطلب.",
      "Belle pièce pour le prix. Mesurez bien avant de commander.",
    ],
  ],
  beauty: [
    [
      5,
      "My skin loves it. No irritation after three weeks, and I am sensitive.",
      "بشرتي أحبته. لا تهيج بعد ثلاثة أسابيع رغم حساسيتي.",
      "Ma peau l'adore. Aucune irritation en trois semaines.",
    ],
    [
      5,
      "It lasts until the evening. Even in August, outdoors.",
      "يدوم حتى المساء. حتى في أغسطس وفي الخارج.",
      "Tient jusqu'au soir. Même en août, dehors.",
    ],
    [
      5,
      "Sealed and fresh. The date on the box is two years away.",
      "مغلق وجديد. تاريخ الصلاحية بعد سنتين.",
      "Scellé et frais. La date est dans deux ans.",
    ],
    [
      4,
      "A soft, clean scent. I wish the bottle were bigger.",
      "رائحة ناعمة ونظيفة. ليت العبوة أكبر.",
      "Un parfum doux et propre. Dommage que le flacon soit petit.",
    ],
    [
      4,
      "Good, but use little. A drop is enough for the whole face.",
      "جيد لكن استخدم القليل. قطرة تكفي الوجه كله.",
      "Bien, mais en petite quantité. Une goutte suffit.",
    ],
  ],
  clothes: [
    [
      5,
      "Fits as the size guide says. Soft cloth that keeps its shape in the wash.",
      "المقاس كما في الدليل. قماش ناعم يحافظ على شكله بعد الغسيل.",
      "Taille comme l'indique le guide. Tissu doux qui garde sa forme.",
    ],
    [
      5,
      "I ordered a second colour. It is light enough for our summer.",
      "طلبت لونًا ثانيًا. خفيف بما يكفي لصيفنا.",
      "J'ai pris une deuxième couleur. Assez léger pour notre été.",
    ],
    [
      5,
      "Compliments all evening. The cut is much better than I hoped.",
      "مجاملات طوال السهرة. القصّة أفضل بكثير مما توقعت.",
      "Des compliments toute la soirée. La coupe est parfaite.",
    ],
    [
      4,
      "Pretty and comfortable. Take one size up if you like it loose.",
      "جميل ومريح. خذ مقاسًا أكبر إن كنت تحبه واسعًا.",
      "Joli et confortable. Prenez une taille au-dessus si vous aimez ample.",
    ],
    [
      4,
      "Good stitching. It needs an iron after each wash.",
      "خياطة جيدة. يحتاج إلى كيّ بعد كل غسلة.",
      "Bonnes coutures. Il faut le repasser après lavage.",
    ],
  ],
  shoes: [
    [
      5,
      "No blisters on the first day. I walked ten kilometres around the marina.",
      "بلا تقرحات من أول يوم. مشيت عشرة كيلومترات حول المارينا.",
      "Aucune ampoule le premier jour. J'ai marché dix kilomètres.",
    ],
    [
      5,
      "True to size. Light, and the sole grips on wet tiles.",
      "المقاس مضبوط. خفيف والنعل ثابت على البلاط المبلل.",
      "Taille juste. Légères, et la semelle accroche bien.",
    ],
    [
      5,
      "The most comfortable pair I own. I stand all day at work.",
      "أريح حذاء لدي. أقف طوال اليوم في العمل.",
      "Ma paire la plus confortable. Je suis debout toute la journée.",
    ],
    [
      4,
      "Good looking pair. Narrow at first, fine after a week.",
      "حذاء أنيق. ضيق في البداية ثم يلين بعد أسبوع.",
      "Belle paire. Étroite au début, parfaite après une semaine.",
    ],
    [
      4,
      "Well made. I would have liked a second pair of laces.",
      "صناعة جيدة. كنت أتمنى رباطًا إضافيًا.",
      "Bien faites. J'aurais aimé une deuxième paire de lacets.",
    ],
  ],
  style: [
    [
      5,
      "Goes with everything. The details are as fine as in the pictures.",
      "يناسب كل شيء. التفاصيل دقيقة كما في الصور.",
      "Va avec tout. Les détails sont aussi fins que sur les photos.",
    ],
    [
      5,
      "A perfect present. My sister wears it every day.",
      "هدية مثالية. أختي ترتديه كل يوم.",
      "Un cadeau parfait. Ma sœur le porte tous les jours.",
    ],
    [
      5,
      "Well worth it. No scratch after two months of daily use.",
      "يستحق ثمنه. لا خدش بعد شهرين من الاستخدام اليومي.",
      "Il vaut son prix. Aucune rayure après deux mois.",
    ],
    [
      4,
      "Elegant. A little smaller than I imagined.",
      "أنيق. أصغر قليلًا مما تخيلت.",
      "Élégant. Un peu plus petit que je l'imaginais.",
    ],
    [
      4,
      "Nice quality. The clasp is stiff in the first days.",
      "جودة جميلة. المشبك صلب في الأيام الأولى.",
      "Belle qualité. Le fermoir est dur les premiers jours.",
    ],
  ],
  kids: [
    [
      5,
      "My son won't put it down. It has survived three falls already.",
      "ابني لا يتركه. نجا من ثلاث سقطات حتى الآن.",
      "Mon fils ne le lâche plus. Il a déjà survécu à trois chutes.",
    ],
    [
      5,
      "Soft and safe. No sharp edges and no smell.",
      "ناعم وآمن. بلا حواف حادة وبلا رائحة.",
      "Doux et sûr. Ni bords coupants ni odeur.",
    ],
    [
      5,
      "A hit at the birthday party. All the cousins want one now.",
      "نجم حفلة عيد الميلاد. كل أبناء العم يريدون مثله.",
      "La star de l'anniversaire. Tous les cousins en veulent un.",
    ],
    [
      4,
      "Our daughter is happy. Some help is needed at the start.",
      "ابنتنا سعيدة. يلزم بعض المساعدة في البداية.",
      "Notre fille est ravie. Il faut l'aider au début.",
    ],
    [
      4,
      "Good for the price. It washes well at thirty degrees.",
      "جيد مقابل السعر. يُغسل جيدًا على ثلاثين درجة.",
      "Bien pour le prix. Se lave bien à trente degrés.",
    ],
  ],
  sport: [
    [
      5,
      "Made my mornings better. I train at home now, before work.",
      "جعل صباحي أفضل. أتمرن في البيت الآن قبل العمل.",
      "Mes matins sont meilleurs. Je m'entraîne à la maison.",
    ],
    [
      5,
      "Strong enough for the desert. Two weekends in the dunes without a problem.",
      "متين يتحمل الصحراء. عطلتان في الكثبان بلا مشكلة.",
      "Assez solide pour le désert. Deux week-ends sans souci.",
    ],
    [
      5,
      "The grip is excellent. Even with sweaty hands.",
      "القبضة ممتازة. حتى مع تعرق اليدين.",
      "Excellente prise en main. Même avec les mains moites.",
    ],
    [
      4,
      "Good for beginners. Professionals will want something heavier.",
      "جيد للمبتدئين. المحترفون سيريدون شيئًا أثقل.",
      "Bien pour débuter. Les pros voudront plus lourd.",
    ],
    [
      4,
      "Light and easy to store. The bag it comes in is a bit tight.",
      "خفيف وسهل التخزين. حقيبته ضيقة قليلًا.",
      "Léger, facile à ranger. Le sac est un peu juste.",
    ],
  ],
  books: [
    [
      5,
      "I finished it in one weekend. Good paper, clear print.",
      "أنهيته في عطلة واحدة. ورق جيد وطباعة واضحة.",
      "Terminé en un week-end. Beau papier, impression nette.",
    ],
    [
      5,
      "A small joy on my desk. I use it every single day.",
      "بهجة صغيرة على مكتبي. أستخدمه كل يوم.",
      "Une petite joie sur mon bureau. Je m'en sers chaque jour.",
    ],
    [
      5,
      "Better than in the shop. Same thing, for a third less.",
      "أفضل من المتجر. الشيء نفسه بثلث أقل.",
      "Mieux qu'en magasin. La même chose, un tiers moins cher.",
    ],
    [
      4,
      "Lovely to hold. One corner was slightly bent.",
      "جميل في اليد. إحدى الزوايا منثنية قليلًا.",
      "Agréable en main. Un coin était légèrement plié.",
    ],
    [
      4,
      "Good value. I will buy another for my brother.",
      "قيمة جيدة. سأشتري آخر لأخي.",
      "Bon rapport qualité-prix. J'en prendrai un pour mon frère.",
    ],
  ],
  pets: [
    [
      5,
      "Our cat approves. She was in it before I had opened the second box.",
      "قطتنا موافقة. دخلته قبل أن أفتح العلبة الثانية.",
      "Notre chat approuve. Elle y était avant la fin du déballage.",
    ],
    [
      5,
      "Strong enough for a big dog. No tooth mark after a month.",
      "متين لكلب كبير. لا أثر لأسنانه بعد شهر.",
      "Assez solide pour un grand chien. Intact après un mois.",
    ],
    [
      4,
      "Easy to wash. It takes a while to dry.",
      "سهل الغسل. يحتاج وقتًا ليجف.",
      "Facile à laver. Il sèche lentement.",
    ],
  ],
  car: [
    [
      5,
      "The car looks new again. Ten minutes, and the dust is gone.",
      "السيارة كالجديدة. عشر دقائق ويختفي الغبار.",
      "La voiture paraît neuve. Dix minutes et plus de poussière.",
    ],
    [
      5,
      "Saved me on the road to Hatta. It stays in the boot from now on.",
      "أنقذني في طريق حتا. سيبقى في الصندوق من الآن.",
      "Il m'a sauvé sur la route. Il reste dans le coffre.",
    ],
    [
      4,
      "Good tool. The instructions are very short.",
      "أداة جيدة. التعليمات قصيرة جدًا.",
      "Bon outil. La notice est très courte.",
    ],
  ],
  food: [
    [
      5,
      "Fresh, as if I had picked it myself. Cold when it came, on a hot day.",
      "طازج كأنني اخترته بنفسي. وصل باردًا في يوم حار.",
      "Frais comme si je l'avais choisi. Arrivé froid un jour chaud.",
    ],
    [
      5,
      "The children ask for it every week. Not too sweet, not too salty.",
      "الأولاد يطلبونه كل أسبوع. ليس حلوًا ولا مالحًا كثيرًا.",
      "Les enfants en redemandent. Ni trop sucré ni trop salé.",
    ],
    [
      5,
      "The taste of home. Just like my grandmother's.",
      "طعم البيت. تمامًا كما عند جدتي.",
      "Le goût de la maison. Comme chez ma grand-mère.",
    ],
    [
      4,
      "Very tasty. The pack is gone too quickly.",
      "لذيذ جدًا. العبوة تنتهي بسرعة.",
      "Très bon. Le paquet se vide trop vite.",
    ],
  ],
  care: [
    [
      5,
      "Does its work and smells good. A little of it goes a long way.",
      "يؤدي عمله ورائحته طيبة. القليل منه يكفي.",
      "Efficace et parfumé. Un peu suffit.",
    ],
    [
      5,
      "Gentle on the hands. I have stopped wearing gloves.",
      "لطيف على اليدين. توقفت عن لبس القفازات.",
      "Doux pour les mains. Je ne mets plus de gants.",
    ],
    [
      4,
      "Good, and cheaper in the large pack. The lid could close better.",
      "جيد وأرخص في العبوة الكبيرة. الغطاء يمكن أن يُغلق أفضل.",
      "Bien, et moins cher en grand format. Le bouchon ferme mal.",
    ],
  ],
  seller: [
    [
      5,
      "Sent within the hour. Packed with care, and the bill was in the box.",
      "أُرسل خلال ساعة. غُلّف بعناية والفاتورة في العلبة.",
      "Envoyé dans l'heure. Emballé avec soin, facture dans la boîte.",
    ],
    [
      5,
      "Answered all my questions. Polite, and honest about the size.",
      "أجاب عن كل أسئلتي. مهذب وصادق بشأن المقاس.",
      "A répondu à toutes mes questions. Poli et honnête.",
    ],
    [
      5,
      "My third order here. Always just as described.",
      "طلبي الثالث هنا. مطابق للوصف دائمًا.",
      "Ma troisième commande ici. Toujours conforme.",
    ],
    [
      4,
      "Reliable. One day later than hoped, but they told me before.",
      "موثوق. تأخر يومًا لكنهم أخبروني مسبقًا.",
      "Fiable. Un jour de retard, mais ils m'ont prévenu.",
    ],
  ],
} satisfies Record<string, readonly Opinion[]>;

/** Of things that somebody was less happy with, whatever they are. */
export const complaints: readonly Opinion[] = [
  [
    3,
    "It is all right. Smaller than I thought, so read the measurements.",
    "لا بأس به. أصغر مما ظننت فاقرأ المقاسات.",
    "Correct. Plus petit que prévu, lisez les mesures.",
  ],
  [
    3,
    "Good and bad. It works, but it came two days late.",
    "فيه وفيه. جيد لكنه تأخر يومين.",
    "Mitigé. Bien, mais arrivé avec deux jours de retard.",
  ],
  [
    3,
    "Fine for the price. Don't expect wonders.",
    "مقبول مقابل السعر. لا تتوقع المعجزات.",
    "Correct pour le prix. N'attendez pas de miracle.",
  ],
  [
    2,
    "Not what I had hoped for. The pictures promise more.",
    "ليس ما تمنيت. الصور تعد بأكثر.",
    "Pas ce que j'espérais. Les photos promettent plus.",
  ],
  [
    2,
    "The box was open. What was in it was complete, at least.",
    "العلبة كانت مفتوحة. محتواها كامل على الأقل.",
    "La boîte était ouverte. Au moins, tout y était.",
  ],
  [
    1,
    "I sent it back. The refund came within a week, I must say.",
    "أعدته. لكن المبلغ عاد خلال أسبوع، للأمانة.",
    "Je l'ai renvoyé. Remboursé en une semaine, il faut le dire.",
  ],
];

/** Of the happy ones. */
export const headlines: readonly Record<Tongue, string>[] = [
  { en: "Love it", ar: "أحببته", fr: "J'adore" },
  { en: "Just what I needed", ar: "تمامًا ما احتجته", fr: "Exactement ce qu'il me fallait" },
  { en: "Worth the money", ar: "يستحق ثمنه", fr: "Il vaut son prix" },
  { en: "Better than expected", ar: "أفضل من المتوقع", fr: "Mieux que prévu" },
  { en: "Would recommend", ar: "أنصح به", fr: "Je recommande" },
  { en: "Very happy", ar: "سعيد جدًا به", fr: "Très content" },
  { en: "A good choice", ar: "اختيار موفق", fr: "Un bon choix" },
  { en: "No complaints", ar: "بلا ملاحظات", fr: "Rien à redire" },
];

/** What many add. */
export const additions: readonly Record<Tongue, string>[] = [
  { en: "Came a day early.", ar: "وصل قبل موعده بيوم.", fr: "Livré un jour plus tôt." },
  { en: "Thank you!", ar: "شكرًا لكم!", fr: "Merci !" },
  { en: "The driver was very kind.", ar: "السائق كان لطيفًا جدًا.", fr: "Le livreur était très gentil." },
  {
    en: "Bought in the sale, so even better.",
    ar: "اشتريته في التخفيضات فكان أفضل.",
    fr: "Acheté en solde, encore mieux.",
  },
  {
    en: "I compared for a week before I chose it.",
    ar: "قارنت أسبوعًا قبل أن أختاره.",
    fr: "J'ai comparé une semaine avant de choisir.",
  },
  {
    en: "My husband was against it and is for it now.",
    ar: "زوجي كان ضده وأصبح معه.",
    fr: "Mon mari était contre, il est pour maintenant.",
  },
  { en: "Would buy again.", ar: "سأشتريه مرة أخرى.", fr: "Je le rachèterais." },
];

/**
 * The type demands at least one name per language, so the first one is always there and an emptied
 * list fails to compile. The lists differ in length: 12 English, 10 Arabic and 6 French names. An
 * index has to be wrapped by the length of its own list: 11 is the last English name, but in
 * French it would be past the end, while 11 % 6 gives 5, the last one there. The form, a first
 * name and an initial, is the one that `nameOf` gives to customers who write a review themselves.
 */
export const names: Record<Tongue, readonly [string, ...string[]]> = {
  en: [
    "Sara K.",
    "James O.",
    "Priya N.",
    "Omar H.",
    "Grace M.",
    "Daniel R.",
    "Aisha B.",
    "Ravi S.",
    "Emma T.",
    "Yousef A.",
    "Maria L.",
    "Adam W.",
  ],
  ar: [
    "نورة س.",
    "خالد م.",
    "مريم ع.",
    "أحمد ح.",
    "هدى ر.",
    "يوسف ك.",
    "سلمى ب.",
    "كريم ف.",
    "ليلى ن.",
    "عمر ط.",
  ],
  fr: ["Camille D.", "Karim B.", "Léa M.", "Youssef T.", "Inès R.", "Antoine V."],
};

/**
 * Made from the keys of `about`, so that the two tables below can only name a set that exists;
 * renaming a set shows each place that has to follow. `seller` is among the subjects too, so the
 * compiler would accept it for a category, although its texts speak about service and not about a
 * product.
 */
type Subject = keyof typeof about;

/**
 * Exceptions, looked up before the department. They are for categories whose products the
 * department's texts wouldn't suit: shoes need sentences about soles and laces, where `women` and
 * `men` lead to texts about cloth and ironing. Only the subjects on the right are checked by the
 * compiler. A misspelt category on the left causes no error; its products silently get the texts
 * of their department.
 */
const byCategory: Record<string, Subject> = {
  "women-shoes": "shoes",
  "men-shoes": "shoes",
  bags: "style",
  jewellery: "style",
  "men-accessories": "style",
  "pet-food": "pets",
  "baby-care": "kids",
};
/**
 * The keys are codes of parent categories. Several may share a subject, as `fresh`, `pantry` and
 * `treats` do with `food`. A department that isn't listed needs no entry as long as the texts of
 * `home` suit it, because that is where the lookup ends. `shoes` and `style` don't appear here,
 * since they are reached only through `byCategory`.
 */
const byDepartment: Record<string, Subject> = {
  electronics: "tech",
  beauty: "beauty",
  women: "clothes",
  men: "clothes",
  kids: "kids",
  sports: "sport",
  books: "books",
  pets: "pets",
  auto: "car",
  fresh: "food",
  pantry: "food",
  treats: "food",
  care: "care",
};

/**
 * Tries the category, then its parent, then falls back to `home`. `men-shoes` gives `shoes`
 * whatever its parent is; a category that isn't in the first table but lies under `electronics`
 * gives `tech`; one with an unlisted parent, or with none, gives `home`. The result is therefore
 * never empty or undefined. It is the shared array itself and not a copy, which is why its type is
 * readonly: sort or change a copy instead.
 */
export const opinionsOf = ({ code, parent }: Category): readonly Opinion[] =>
  about[byCategory[code] ?? byDepartment[parent?.code ?? ""] ?? "home"];

/**
 * `about` stays private to this module, so this is the way to the texts about sellers. No category
 * leads to them, and `opinionsOf` therefore never mixes them into the reviews of a product. Like
 * the other sets it holds only four and five stars.
 */
export const opinionsOfSellers: readonly Opinion[] = about.seller;
