/*
 * Holds the wishlist's wording in two languages, as pairs with English first and Arabic second. A
 * pair is told apart by position alone, so swapping its halves would show the wrong language
 * without a type error. Most entries are plain strings; the item count has plural forms instead,
 * and some sentences have `%{…}` slots that are filled when the text is looked up. A slot's name
 * has to be the same in both halves and in the code that fills it.
 */
import type { Texts } from "../i18n/Texts";

/**
 * English needs two plural forms, Arabic six. By the usual Arabic rules 3 to 10 are `few`, 11 to
 * 99 `many` and 100 `other`, so 5 and 15 get different nouns. The Arabic forms for zero, one and
 * two have no `%{count}`, as the words themselves tell the number. The share message comes twice
 * because a sentence built around `%{name}` can't simply drop it. `satisfies` checks the shape
 * against `Texts` yet keeps the exact keys in the type of `texts`, which an annotation might
 * widen.
 */
export const texts = {
  wishlist_items: [
    { one: "%{count} item", other: "%{count} items" },
    {
      zero: "لا توجد منتجات",
      one: "منتج واحد",
      two: "منتجان",
      few: "%{count} منتجات",
      many: "%{count} منتجًا",
      other: "%{count} منتج",
    },
  ],
  shared: ["Shared", "مشتركة"],
  by: ["by", "من"],
  wishlist_public: ["Anyone with the link can see it", "يراها كل من لديه الرابط"],
  wishlist_private: ["Only you can see it", "لا يراها غيرك"],

  create_header_wishlist: ["New list", "قائمة جديدة"],
  new_wishlist_button_title: ["Create a new list", "إنشاء قائمة جديدة"],
  wishlist_create_message: ["Your new list is ready", "قائمتك الجديدة جاهزة"],
  empty_wishlist_header_text: ["Keep what you love", "احتفظ بما تحب"],
  empty_wishlist_description_text: [
    "Tap the heart on a product to find it here again.",
    "اضغط على القلب بجانب المنتج لتجده هنا لاحقًا.",
  ],
  empty_shared_wishlist_text: ["Nothing on this list yet", "لا شيء في هذه القائمة بعد"],
  empty_shared_wishlist_description: [
    "Come back later, or find something to suggest.",
    "عد لاحقًا، أو ابحث عن شيء تقترحه.",
  ],
  private_shared_wishlist_text: ["This list is private", "هذه القائمة خاصة"],

  edit_wishlist: ["Save to your lists", "الحفظ في قوائمك"],
  remove_from_all: ["Remove from all", "إزالة من الكل"],
  go_to_wishlist: ["Go to your wishlists", "الانتقال إلى قوائمك"],
  save: ["Save", "حفظ"],
  wishlist_edit_done_message: ["Your wishlists are up to date", "تم تحديث قوائمك"],
  wishlist_copy_title: ["Copy to another list", "نسخ إلى قائمة أخرى"],
  wishlist_move_title: ["Move to another list", "نقل إلى قائمة أخرى"],
  wishlist_remove_item: ["Remove from this list", "إزالة من هذه القائمة"],

  share_wishlist: ["Share by link", "المشاركة برابط"],
  make_default_wishlist: ["Make it the default list", "تعيينها القائمة الأساسية"],
  empty_wishlist: ["Remove all items", "إزالة كل المنتجات"],
  delete: ["Delete", "حذف"],
  delete_wishlist_confirmation: ["Delete this list and what is on it?", "هل تريد حذف هذه القائمة وما فيها؟"],

  wishlist_create_title: ["New list", "قائمة جديدة"],
  wishlist_create_description: [
    "A list for a birthday, a new home or the next trip: call it what you like.",
    "قائمة لعيد ميلاد أو منزل جديد أو رحلتك القادمة: سمّها كما تشاء.",
  ],
  wishlist_create_button: ["Create the list", "إنشاء القائمة"],
  wishlist_rename_title: ["Edit list", "تعديل القائمة"],
  wishlist_rename_description: ["Change its name, or who can see it.", "غيّر اسمها أو من يمكنه رؤيتها."],
  wishlist_name_label: ["Name", "الاسم"],
  wishlist_name_placeholder: ["Birthday ideas", "أفكار لعيد الميلاد"],
  wishlist_public_label: ["Make it public", "جعلها عامة"],
  wishlist_public_description: [
    "Anyone with the link can see the list.",
    "يمكن لكل من لديه الرابط رؤية القائمة.",
  ],

  wishlist_share_title: ["Share this list", "مشاركة هذه القائمة"],
  wishlist_share_description: [
    "Sharing makes the list public: anyone with the link can see it.",
    "المشاركة تجعل القائمة عامة: يراها كل من لديه الرابط.",
  ],
  wishlist_copy_link: ["Copy the link", "نسخ الرابط"],
  wishlist_send_link: ["Send the link", "إرسال الرابط"],
  wishlist_link_copied: ["Link copied", "تم نسخ الرابط"],
  wishlist_share_message: [
    "%{name} shares a wishlist with you, “%{wishlistName}”:",
    "يشاركك %{name} قائمة الأمنيات «%{wishlistName}»:",
  ],
  wishlist_share_message_nameless: [
    "Have a look at this wishlist, “%{wishlistName}”:",
    "ألقِ نظرة على قائمة الأمنيات «%{wishlistName}»:",
  ],
} satisfies Texts;
