// SAMPLE: the founding year, the figures and the history are invented. Replace them before release.
import type { LongText } from '../long-text';

/**
 * A string, because it is set into sentences as well as shown alone. It feeds `FIGURES.founded`,
 * the subtitle and `historySpan` in `STORY`, and the period of the first milestone, so one edit
 * moves them together. The subtitle and `historySpan` are also dictionary keys in their Mongolian
 * form; their keys change with the year, and a screen that passes `.mn` to `t` still finds them.
 * The later periods are typed by hand and do not follow: after 2016 comes the literal "2017–2018".
 */
const FOUNDED = '2016';

/** The about page's figures, shown as written in both languages. */
export const FIGURES = { founded: FOUNDED, provinces: '12', soums: '80+' };

/** How the operator presents itself. */
export const STORY = {
  tagline: { mn: 'Хог биш, нөөц.', en: 'Not waste, but a resource.' },
  subtitle: {
    mn: `${FOUNDED} оноос хойш Монгол орон даяар ажиллаж буй иргэний нийгмийн байгууллага.`,
    en: `A civil-society organization working across Mongolia since ${FOUNDED}.`,
  },
  introduction: {
    mn: 'Бид хог хаягдлыг эх үүсвэр дээр нь ангилж, дахин ашиглах соёлыг түгээхээр нэгдсэн хүмүүс. Өрх, сургууль, байгууллага, дахивар нөөцийн цэгүүдтэй хамтран сургалт, аян, төсөл хэрэгжүүлдэг.',
    en: 'We are people who came together to spread the habit of sorting waste at its source and using it again. We run training, campaigns and projects with households, schools, organizations and buying points.',
  },
  mission: {
    mn: 'Бидний эрхэм зорилго бол **дахивар бүрийг үнэ цэнтэй нөөц болгож, ангилсан хүн бүрд үр шимийг нь хүртээх** юм. Энэ апп тэр зорилгыг өдөр тутмын энгийн үйлдэл болгодог.',
    en: 'Our mission is **to turn every recyclable into a valuable resource and to reward everyone who sorts**. This app makes that a simple, everyday act.',
  },
  vision: {
    mn: 'Айл өрх бүр хогоо ангилж, ашиглаж болох бүхэн эргэлтэд буцан ордог цэвэр Монгол орон.',
    en: 'A clean Mongolia where every household sorts its waste and everything usable is put back to use.',
  },
  historySpan: { mn: `${FOUNDED} оноос өнөөдрийг хүртэл`, en: `From ${FOUNDED} to today` },
  slogan: {
    mn: '**Өнөөдөр ангилъя, маргаашаа хамгаалъя.**',
    en: '**Sort today, protect tomorrow.**',
  },
} satisfies Record<string, LongText>;

/**
 * One step of the timeline. It has no `mn` of its own, so `longTextsIn` does not take it for a
 * text but goes through its values and collects `title`, `body` and `stat` one by one. A plain
 * string such as `period` yields nothing there and gets no dictionary entry from this module.
 */
export interface Milestone {
  /** Shown as written in both languages. */
  period: string;
  title: LongText;
  body: LongText;
  /**
   * May be left out: three of the six milestones have none, so a reader of this field must handle
   * undefined.
   */
  stat?: LongText;
}

/**
 * Runs from the oldest step to the present, and the array's order is the only thing that says so,
 * since periods are free text: a single year, a range, an open range or a word. The figures for
 * the provinces come from `FIGURES`, giving "**12** provinces · **80+** soums and settlements", so
 * they agree with the figures shown elsewhere on the page; the counts of the other milestones are
 * literals. Asterisks belong to the strings and so to the keys.
 */
export const HISTORY: readonly Milestone[] = [
  {
    period: FOUNDED,
    title: { mn: 'Анхны алхам', en: 'The first step' },
    body: {
      mn: 'Хорооллоо цэвэрлэж эхэлсэн хэдэн сайн дурынхан нэгдэж **Velmora**-г байгуулав.',
      en: 'A few volunteers who had begun cleaning up their neighbourhood founded **Velmora**.',
    },
  },
  {
    period: '2017–2018',
    title: { mn: 'Хорооллоос хот руу', en: 'From one neighbourhood to the city' },
    body: {
      mn: '**«Ангилъя, хөршөө»** аянаар орон сууцны хотхонуудад ангилах сав байрлуулж, оршин суугчдад зааж сургав.',
      en: 'The **"Let\'s Sort, Neighbour"** campaign placed sorting bins in apartment blocks and showed residents how to use them.',
    },
    stat: {
      mn: '**40** хотхон · **~6,000** өрх',
      en: '**40** apartment blocks · **about 6,000** households',
    },
  },
  {
    period: '2019–2020',
    title: { mn: 'Сургуулиас эхлэх дадал', en: 'A habit that starts at school' },
    body: {
      mn: '**«Бяцхан ангилагч»** хөтөлбөрөөр сурагчид дахивраа сургууль дээрээ тушааж, сурснаа гэр бүлдээ түгээдэг болов.',
      en: 'Through the **"Little Sorter"** programme, pupils began handing in recyclables at school and taking what they learned home.',
    },
    stat: {
      mn: '**25** сургууль · **~9,000** сурагч',
      en: '**25** schools · **about 9,000** pupils',
    },
  },
  {
    period: '2021–2023',
    title: { mn: 'Орон нутагт хүрсэн нь', en: 'Reaching the provinces' },
    body: {
      mn: '**«Нутгийн нөөц»** төслөөр аймаг, сумдад сургалт явуулж, дахивар худалдан авагчдыг иргэдтэй холбов.',
      en: 'The **"Homeland Resource"** project took training to provinces and soums, and linked local buyers with residents.',
    },
    stat: {
      mn: `**${FIGURES.provinces}** аймаг · **${FIGURES.soums}** сум, суурин`,
      en: `**${FIGURES.provinces}** provinces · **${FIGURES.soums}** soums and settlements`,
    },
  },
  {
    period: '2024–',
    title: { mn: 'Цахим шилжилт', en: 'Going digital' },
    body: {
      mn: '**«Дахивраас орлого»** төслөөр жинлэлт, төлбөр, захиалгыг нэг аппад нэгтгэж эхлэв.',
      en: 'The **"Income from Recyclables"** project began bringing weighing, payment and orders together in one app.',
    },
  },
  {
    period: 'Өнөөдөр',
    title: { mn: 'Нэг платформ, нэг зорилго', en: 'One platform, one goal' },
    body: {
      mn: 'Иргэн, байгууллага, сурагч, дахивар нөөцийн цэгүүд нэг дор холбогдож, тушаасан дахивар бүр бүртгэлтэй, үнэ цэнтэй болж байна.',
      en: 'Citizens, organizations, pupils and buying points meet in one place, where everything handed in is recorded and has a value.',
    },
  },
];
