/*
 * Assembles the agreements for organisations and buying points, each as one long string per
 * language. Shared clauses are constants; `agreement` puts an opening before them, numbers them by
 * position and joins the parts. Only the finished texts are exported, so `longTextsIn` collects
 * whole agreements and no clause has a dictionary entry of its own. Percentages are filled in from
 * `QUOTED_FEES` when the module loads, so constants must stand above the calls that use them.
 */
import type { LongText } from '../long-text';
import { QUOTED_FEES } from './fees';

/** A clause of an agreement: its heading, a line break, and one paragraph. */
type Clause = LongText;

/**
 * Stands outside `CLOSING_CLAUSES` because it comes second in both agreements, between the clauses
 * that differ. It speaks of the seller and the buying point, which fits either signer.
 */
const WEIGHING: Clause = {
  mn: 'ЖИНЛЭЛТ БА QR БАТАЛГААЖУУЛАЛТ\nДахивар нөөцийн цэг материал бүрийг жинлэж, зургаар баримтжуулан QR код үүсгэнэ. Тушаагч кодыг уншуулж, хэмжээ болон дүнг шалгаад баталгаажуулна.',
  en: 'WEIGHING AND VERIFICATION BY QR CODE\nThe buying point weighs each material, records it with a photo and creates a QR code. The seller scans the code, checks the quantities and the amount, and confirms them.',
};

/**
 * With the default rates this reads 5%, 10% and 1%. By its wording, 100,000 due to a seller leaves
 * 95,000 in the wallet, and paying all of that out costs another 950. In Mongolian a case ending
 * follows each percentage after a hyphen, so the quoted value must end in the bare figure and its
 * sign.
 */
const COMMISSION: Clause = {
  mn: `ШИМТГЭЛ\nПлатформ гүйлгээ бүрд тушаагчид олгох дүнгээс ${QUOTED_FEES.commission}-ийн шимтгэл суутгана. Төлбөрийн үйлчилгээний хураамж үүнд багтана. Хог ачилтын төлбөрөөс ${QUOTED_FEES.haul}-ийг суутгаж, үлдсэнийг ачсан цэгт олгоно. Хэтэвчээс банкны данс руу татах дүнгээс ${QUOTED_FEES.payout}-ийн хураамж суутгана.`,
  en: `COMMISSION\nIn every transaction the Platform withholds a commission of ${QUOTED_FEES.commission} from the amount due to the seller. It includes the fee of the payment service. Of a hauling fee it withholds ${QUOTED_FEES.haul}, and the buying point that hauls receives the rest. A fee of ${QUOTED_FEES.payout} is withheld from each payout from the wallet to a bank account.`,
};

/**
 * The two periods of 72 hours are separate: one for the seller's answer, one for the decision on a
 * dispute. Both are typed into the text, and the policies state the same periods, so a change has
 * to be made in each place and language.
 */
const DISPUTES: Clause = {
  mn: 'АВТОМАТ БАТАЛГААЖУУЛАЛТ БА МАРГААН\nТушаагч 72 цагийн дотор хариу өгөөгүй бол гүйлгээ автоматаар баталгаажна. Маргаан үүсгэсэн тохиолдолд Платформ нотлох баримтыг 72 цагийн дотор хянаж шийдвэрлэнэ.',
  en: 'AUTOMATIC CONFIRMATION AND DISPUTES\nA transaction that the seller leaves unanswered for 72 hours is confirmed automatically. When a dispute is opened, the Platform reviews the evidence and decides within 72 hours.',
};

/**
 * Names the signer as the account holder, not as the Organization or the Point, because both
 * agreements contain it.
 */
const ACCURACY: Clause = {
  mn: 'БҮРТГЭЛИЙН МЭДЭЭЛЛИЙН ҮНЭН ЗӨВ БАЙДАЛ\nБүртгэл эзэмшигч баримт бичиг, хаяг, банкны дансны мэдээллийнхээ үнэн зөвийг хариуцаж, өөрчлөгдсөн даруйд шинэчилнэ.',
  en: 'ACCURACY OF RECORDS\nThe account holder answers for the accuracy of its documents, address and bank account details, and updates them as soon as they change.',
};

const SERVICE_PLAN: Clause = {
  mn: 'ҮЙЛЧИЛГЭЭНИЙ БАГЦ\nЗахиалгатай ажиллахад идэвхтэй багц шаардлагатай. Багцын хугацаа дуусвал сунгах хүртэл энэ эрх хязгаарлагдана.',
  en: 'SERVICE PLAN\nWorking with orders requires an active plan. When the plan ends, this access is limited until it is renewed.',
};

/**
 * Refers to the privacy policy by name, so the two texts must not contradict each other on
 * disclosure to third parties.
 */
const PRIVACY: Clause = {
  mn: 'НУУЦЛАЛ\nТалууд олж авсан мэдээллээ зөвхөн энэ гэрээг хэрэгжүүлэхэд ашиглана. Нууцлалын бодлогод заасан болон хуулиар шаардсанаас бусад тохиолдолд гуравдагч этгээдэд задруулахгүй.',
  en: 'PRIVACY\nThe parties use the information they obtain only to carry out this agreement, and disclose it to third parties only as the Privacy policy describes or the law requires.',
};

const TERMINATION: Clause = {
  mn: 'ГЭРЭЭ ЦУЦЛАХ\nАль ч тал тооцоогоо дуусгаад гэрээг цуцалж болно. Нөхцөл зөрчсөн бүртгэлийг Платформ түдгэлзүүлэх эрхтэй.',
  en: 'TERMINATION\nEither party may end this agreement once its accounts are settled. The Platform may suspend an account that breaks these terms.',
};

const CHANGES: Clause = {
  mn: 'НӨХЦӨЛ ӨӨРЧЛӨХ\nПлатформ нөхцөлийн өөрчлөлтийг аппаар урьдчилан мэдэгдэнэ. Үйлчилгээг үргэлжлүүлэн ашигласнаар өөрчлөлтийг зөвшөөрсөнд тооцно.',
  en: 'CHANGES TO THE TERMS\nThe Platform announces changes to these terms in the app beforehand. Continuing to use the service counts as accepting them.',
};

/**
 * Both agreements end with these, in this order. Their numbers depend on what precedes them:
 * `COMMISSION` is clause 5 for an organisation, after four others, and clause 4 for a buying
 * point. Adding one here renumbers what follows in both, so refer to a clause by its subject, not
 * its number.
 */
const CLOSING_CLAUSES = [
  COMMISSION,
  DISPUTES,
  ACCURACY,
  SERVICE_PLAN,
  PRIVACY,
  TERMINATION,
  CHANGES,
];

/**
 * Builds both languages from the same list, so the numbering cannot differ between them. The
 * opening stays unnumbered, and an empty list gives the opening alone.
 */
function agreement(opening: LongText, clauses: readonly Clause[]): LongText {
  // A blank line separates the parts, while a single line break inside a clause divides heading
  // from paragraph: "1. OPERATIONS", a line break, then its text. A blank line within a clause
  // would look like the start of another.
  const body = (lang: keyof LongText) =>
    [opening[lang], ...clauses.map((clause, i) => `${i + 1}. ${clause[lang]}`)].join('\n\n');
  return { mn: body('mn'), en: body('en') };
}

/** What an organisation signs while staff have published no template for organisations. */
export const ORG_AGREEMENT: LongText = agreement(
  {
    mn: 'Энэхүү гэрээг нэг талаас бүртгүүлж буй байгууллага (цаашид «Байгууллага»), нөгөө талаас Velmora платформ (цаашид «Платформ») байгуулав. Аппад бүртгүүлж, нөхцөлийг зөвшөөрснөөр гэрээ хүчин төгөлдөр болно.',
    en: 'This agreement is made between the registering organization (the "Organization") and the Velmora platform (the "Platform"). It takes effect on registering in the application and accepting the terms.',
  },
  [
    {
      mn: 'ҮЙЛ АЖИЛЛАГАА\nБайгууллага ангилсан дахиврынхаа захиалгыг Платформоор үүсгэж, захиалгыг авсан дахивар нөөцийн цэгт товлосон хугацаанд хүлээлгэн өгнө.',
      en: 'OPERATIONS\nThe Organization creates orders for its sorted recyclables through the Platform and hands them over, at the agreed time, to the buying point that claimed the order.',
    },
    WEIGHING,
    {
      mn: 'ТӨЛБӨР БА ДОЛОО ХОНОГИЙН ТООЦОО\nБаталгаажсан гүйлгээний төлбөр Байгууллагын хэтэвчид орно. Банкны шилжүүлгийг долоо хоног бүрийн Даваа гаригт нэгтгэж, үндсэн данс руу хийнэ.',
      en: "PAYMENT AND WEEKLY SETTLEMENT\nPayment for a confirmed transaction is credited to the Organization's wallet. Bank transfers are gathered weekly on Mondays and made to the primary account.",
    },
    {
      mn: 'ТӨЛБӨРТЭЙ ХОГ АЧИЛТ\nХог ачуулах үйлчилгээний төлбөрийг урьдчилан төлнө. Захиалгыг хэн ч аваагүй бол төлбөрийг бүтнээр нь буцаана.',
      en: 'PAID WASTE HAULING\nThe waste-hauling service is prepaid. When nobody claims the order, the payment is refunded in full.',
    },
    ...CLOSING_CLAUSES,
  ],
);

/**
 * Not exported, because `CENTER_AGREEMENT` is the version to use: it has the same Mongolian and
 * one more line break at the end of the English. Exporting this as well would give `LONG_TEXTS`
 * two entries under one Mongolian key, of which `EN` can keep only one.
 */
const centerAgreement = agreement(
  {
    mn: 'Энэхүү гэрээг нэг талаас бүртгүүлж буй дахивар нөөцийн цэг (цаашид «Цэг»), нөгөө талаас Velmora платформ (цаашид «Платформ») байгуулав. Аппад бүртгүүлж, нөхцөлийг зөвшөөрснөөр гэрээ хүчин төгөлдөр болно.',
    en: 'This agreement is made between the registering recyclables buying point (the "Point") and the Velmora platform (the "Platform"). It takes effect on registering in the application and accepting the terms.',
  },
  [
    {
      mn: 'ҮЙЛ АЖИЛЛАГАА\nЦэг Платформоор захиалга авч товлосон хугацаанд ачих бөгөөд биеэр авчирсан дахиврыг мөн Платформд бүртгэж хүлээн авна.',
      en: 'OPERATIONS\nThe Point claims orders through the Platform and collects them at the agreed time. It also records on the Platform the recyclables brought to it in person.',
    },
    WEIGHING,
    {
      mn: 'ТӨЛБӨР БА ДОЛОО ХОНОГИЙН ТООЦОО\nЦэг төлбөрөө Платформоор төлмөгц тушаагчийн хэтэвчид шууд орно. Цэгтэй хийх тооцоог долоо хоног бүрийн Даваа гаригт нэгтгэнэ.',
      en: "PAYMENT AND WEEKLY SETTLEMENT\nWhat the Point pays through the Platform is credited to the seller's wallet at once. The Point is settled with weekly on Mondays.",
    },
    ...CLOSING_CLAUSES,
  ],
);

/** What a buying point signs while staff have published no template for buying points. */
export const CENTER_AGREEMENT: LongText = { mn: centerAgreement.mn, en: `${centerAgreement.en}\n` };

/** What the agreement page tells an account that has no agreement to sign. */
export const TERMS_NOTE: LongText = {
  mn: 'Платформыг ашигласнаар та үйлчилгээний нөхцөлийг хүлээн зөвшөөрсөнд тооцогдоно. Бүх төлбөр тооцоо платформоор дамжин шилжих бөгөөд мэдээллээ үнэн зөв оруулах нь таны хариуцлага юм.',
  en: 'By using the platform you are deemed to accept the terms of service. All payments are processed through the platform, and providing accurate information is your responsibility.',
};
