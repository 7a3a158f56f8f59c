import { netUrl } from "../network";
import { element } from "../react-native/phone";
import { say } from "./say";
import { sheetButton, showSheet } from "./sheet";

export interface ChosenPhoto {
  file: File;
  /** What the photo shows, which a phone's own photos say in their data. */
  subject?: string;
}

/** The phone's own photos, each of something that the sample shop sells. */
const own: readonly [subject: string, english: string, arabic: string][] = [
  ["men-shoes", "Trainers", "حذاء رياضي"],
  ["bags", "Handbag", "حقيبة يد"],
  ["wearables", "Watch", "ساعة"],
  ["furniture", "Sofa", "أريكة"],
  ["laptops", "Laptop", "لابتوب"],
  ["toys", "Teddy bear", "دمية دب"],
];

const addressOf = (subject: string) => netUrl(`https://cdn.zarn.example/category/${subject}.png`);

/** A photo that the subject fills. */
async function takePhoto(subject: string): Promise<File> {
  const picture = new Image();
  picture.src = addressOf(subject);
  await picture.decode();
  const size = 900;
  const canvas = element("canvas", { width: String(size), height: String(size) });
  // The round corners of the picture stay outside.
  const margin = 125;
  canvas.getContext("2d")?.drawImage(picture, -margin, -margin, size + 2 * margin, size + 2 * margin);
  const content = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, "image/jpeg", 0.9));
  if (!content) throw new Error("The photo can't be opened");
  return new File([content], `${subject}.jpg`, { type: "image/jpeg" });
}

/** The photos of the phone, and the way to those of the computer. Nothing when the sheet is left. */
export function chooseFromLibrary(
  chooseFile: () => Promise<File | undefined>,
): Promise<ChosenPhoto | undefined> {
  return new Promise((resolve, reject) => {
    const take = async (choice: Promise<ChosenPhoto | undefined>) => {
      isTaken = true;
      sheet.close();
      choice.then(resolve, reject);
    };
    let isTaken = false;
    const photos = own.map(([subject, english, arabic]) =>
      element(
        "button",
        {
          type: "button",
          "aria-label": say(english, arabic),
          click: () => void take(takePhoto(subject).then((file) => ({ file, subject }))),
        },
        element("img", {
          src: addressOf(subject),
          alt: "",
          // Another back end has other goods.
          error: ({ currentTarget }) => (currentTarget as HTMLElement).parentElement?.remove(),
        }),
      ),
    );
    const sheet = showSheet(
      say("Photos", "الصور"),
      [
        element("div", { class: "phone-photos" }, ...photos),
        sheetButton(say("Choose a file", "اختر ملفًا"), () => {
          void take(chooseFile().then((file) => file && { file }));
        }),
      ],
      () => {
        if (!isTaken) resolve(undefined);
      },
    );
  });
}
