/*
 * Holds the English and Arabic wording for banners and their videos, one pair to a key.
 */
import type { Texts } from "../../i18n/Texts";

/**
 * English stands first in a pair and Arabic second. satisfies checks the shape but keeps the exact
 * keys in the type.
 */
export const texts = {
  banner_offer: ["Offer", "عرض"],
  banner_view_more: ["View more", "عرض المزيد"],
  banner_show_less: ["Show less", "عرض أقل"],
  instant_swipe: ["Swipe", "اسحب"],
  video_play: ["Play the video", "تشغيل الفيديو"],
  video_pause: ["Pause the video", "إيقاف الفيديو"],
  video_mute: ["Turn the sound off", "كتم الصوت"],
  video_unmute: ["Turn the sound on", "تشغيل الصوت"],
  video_error: ["This video can't be played right now.", "يتعذر تشغيل هذا الفيديو الآن."],
} satisfies Texts;
