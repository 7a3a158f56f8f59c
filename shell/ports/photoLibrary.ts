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

/** The photos of the phone, and the way to those of the computer. None when the sheet is left. */
export function chooseFromLibrary(chooseFiles: () => Promise<File[]>, most: number): Promise<ChosenPhoto[]> {
  return new Promise((resolve, reject) => {
    const take = (choice: Promise<ChosenPhoto[]>) => {
      isTaken = true;
      sheet.close();
      choice.then(resolve, reject);
    };
    const open = async (subject: string) => ({ file: await takePhoto(subject), subject });
    let isTaken = false;
    /** Where several are wanted, the customer marks them first. */
    const marked = new Set<string>();
    const mark = (button: HTMLElement, subject: string) => {
      if (!marked.delete(subject) && marked.size < most) marked.add(subject);
      button.setAttribute("aria-pressed", String(marked.has(subject)));
    };
    const photos = own.map(([subject, english, arabic]) =>
      element(
        "button",
        {
          type: "button",
          "aria-label": say(english, arabic),
          click: ({ currentTarget }) =>
            most > 1
              ? mark(currentTarget as HTMLElement, subject)
              : take(open(subject).then((photo) => [photo])),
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
        ...(most > 1
          ? [
              sheetButton(say("Add the marked ones", "أضف المحددة"), () =>
                take(Promise.all([...marked].map(open))),
              ),
            ]
          : []),
        sheetButton(say("Choose a file", "اختر ملفًا"), () =>
          take(chooseFiles().then((files) => files.map((file) => ({ file })))),
        ),
      ],
      () => {
        if (!isTaken) resolve([]);
      },
    );
  });
}
