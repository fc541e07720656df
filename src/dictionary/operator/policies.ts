/*
 * Holds the policy texts in Mongolian and English. A section gives each language a pair, heading
 * first and body second, and `policyBody` receives the sections in reading order; where a body is
 * a list, `termList` makes it from labels and explanations. The fee percentages are filled in from
 * `QUOTED_FEES` as the module loads, while periods and ages are typed into the sentences of both
 * languages. The module is handed whole to `longTextsIn`, so a pair exported here reaches the
 * dictionary without being listed by name.
 */
import { QUOTED_FEES } from './fees';
import { policyBody, termList } from './policy-body';

/**
 * The fee section quotes the commission and the payout fee, which read 5% and 1% with the default
 * rates: `percent` turns 0.05 into "5.00", then 5, then "5%". The values are fixed at load, so a
 * rate that changes while the app runs does not alter this text. The 72 hours after which an
 * unanswered transaction is confirmed are a literal, repeated in the `DISPUTES` clause of the
 * agreements; change them together, in both languages. The sections on weight, fees and changes of
 * terms cover the same ground as clauses there and must agree with them.
 */
export const TERMS = policyBody([
  {
    mn: [
      'Платформын үүрэг',
      'Velmora нь иргэн, байгууллага, дахивар нөөцийн цэгийг холбодог платформ юм. Дахиврыг хүлээн авах, жинлэх, тээвэрлэх, үнийг нь төлөх ажлыг талууд ӨӨРСДӨӨ гүйцэтгэнэ. Платформ захиалга, жин, төлбөрийг бүртгэж, баталгаажуулж, харуулна.',
    ],
    en: [
      'What the platform does',
      'Velmora is a platform that connects citizens, organizations and buying points. The parties receive, weigh, carry and pay for the goods THEMSELVES. The platform records, confirms and shows orders, weights and payments.',
    ],
  },
  {
    mn: [
      'Хэн ашиглах вэ',
      'Монгол Улсад оршин суугаа насанд хүрсэн хүн бүр ашиглаж болно. Сурагчид сургуулийн хөтөлбөрөөр оролцоно. Байгууллага, дахивар нөөцийн цэг баримт бичгээ илгээж баталгаажуулна.',
    ],
    en: [
      'Who may use it',
      'Any adult living in Mongolia may use the platform. Pupils take part through the school programme. Organizations and buying points submit their documents for verification.',
    ],
  },
  {
    mn: [
      'Таны бүртгэл',
      'Нэг хүн нэг л бүртгэлтэй байна. Нууц үг болон и-мэйлээр ирсэн нэг удаагийн кодоо ХЭНД Ч бүү дамжуулаарай.',
    ],
    en: [
      'Your account',
      'Each person may hold one account. NEVER share your password or the one-time codes that we email you.',
    ],
  },
  {
    mn: [
      'Жин ба тооцоо',
      'Хоёр тал QR кодоор баталгаажуулсан жин нь тооцооны үндэс болно. 72 цагийн дотор хариу өгөөгүй гүйлгээ автоматаар баталгаажна.',
    ],
    en: [
      'Weight and settlement',
      'The weight that both sides confirm by QR code is the basis of settlement. A transaction left unanswered for 72 hours is confirmed automatically.',
    ],
  },
  {
    mn: [
      'Шимтгэл, төлбөртэй үйлчилгээ',
      `Гүйлгээ бүрээс ${QUOTED_FEES.commission}-ийн шимтгэл, данс руу татах дүнгээс ${QUOTED_FEES.payout}-ийн хураамж суутгана. Багц, хог ачуулах зэрэг төлбөртэй үйлчилгээний үнийг төлөхөөс тань өмнө харуулна.`,
    ],
    en: [
      'Fees and paid services',
      `A commission of ${QUOTED_FEES.commission} is withheld from every transaction, and a fee of ${QUOTED_FEES.payout} from every payout to a bank account. The price of a paid service, such as a plan or a waste pickup, is shown before you pay.`,
    ],
  },
  {
    mn: [
      'Хориглох үйлдэл',
      'Жинг худал бүртгэх, баримт хуурамчаар үйлдэх, бусдын бүртгэлийг ашиглах, аюултай хаягдлыг нууж тушаахыг хориглоно. Зөрчвөл бүртгэлийг түдгэлзүүлэх буюу хаана.',
    ],
    en: [
      'What is forbidden',
      "You must not falsify weights or documents, use someone else's account or hide hazardous waste in a load. Doing so leads to the suspension or closure of the account.",
    ],
  },
  {
    mn: [
      'Нөхцөлийн өөрчлөлт',
      'Өөрчлөлтийг аппаар урьдчилан мэдэгдэнэ. Үргэлжлүүлэн ашигласнаар шинэ нөхцөлийг зөвшөөрсөнд тооцно.',
    ],
    en: [
      'Changes to the terms',
      'We announce changes in the app beforehand. Continuing to use the platform counts as accepting the new terms.',
    ],
  },
]);

/**
 * Nothing here compares the two languages, so a list must be kept in step by hand: both have seven
 * entries for what is collected, four for permissions and five for sharing. Labels are object
 * keys, so each must be unique within its list, and one with a space or comma needs quotes. The
 * optional second argument of `termList` carries the paragraph that belongs to the list as a
 * whole. The 10 minutes of a code, the 7 days of a sign-in and the age of 18 are literals
 * describing how the service behaves, so a change to that behaviour has to be repeated here.
 */
export const PRIVACY = policyBody([
  {
    mn: [
      'Бидний цуглуулдаг мэдээлэл',
      termList({
        'Бүртгэлийн мэдээлэл': 'нэр, утас, и-мэйл, профайлын зураг.',
        'Хаяг, байршил': 'таны оруулсан хаяг, газрын зураг дээр сонгосон цэг.',
        'Баримт бичиг':
          'байгууллага, дахивар нөөцийн цэгийн баталгаажуулалтад илгээсэн баримт, тээврийн хэрэгслийн мэдээлэл.',
        'Гүйлгээний түүх': 'захиалга, жин, дүн, оноо, үнэлгээ, хавсаргасан зураг.',
        'Банкны данс': 'мөнгө шилжүүлэх банк, дансны дугаар, эзэмшигчийн нэр.',
        'Таны бичиж илгээсэн зүйл':
          'сэтгэгдэл (нэрийн тань хамт бусдад харагдана), санал хүсэлт ба түүний зураг, сайн дурын ажилтны өргөдөл.',
        'Төхөөрөмжийн мэдээлэл':
          'мэдэгдэл хүргэх таних код, аппын хувилбар, сүүлд идэвхтэй байсан хугацаа.',
      }),
    ],
    en: [
      'What we collect',
      termList({
        'Account details': 'your name, phone number, email and profile picture.',
        'Address and location': 'the address you enter and the place you pick on the map.',
        Documents:
          'the papers that organizations and buying points send for verification, and vehicle details.',
        'Transaction history': 'orders, weights, amounts, points, ratings and attached photos.',
        'Bank account': "the bank, the account number and the holder's name, for paying you.",
        'What you write to us or post':
          'comments (others see them with your name), feedback with its photos, and volunteer applications.',
        'Device details':
          'an identifier for delivering notifications, the app version and when you were last active.',
      }),
    ],
  },
  {
    mn: [
      'Төхөөрөмжийн зөвшөөрөл',
      termList(
        {
          Камер: 'QR код уншуулах, дахиврын зураг авахад.',
          Байршил: 'ойролцоох цэг, захиалгыг харуулах, хаяг тогтооход; ЗӨВХӨН апп нээлттэй үед.',
          'Зургийн сан': 'таны өөрөө сонгосон зургийг хавсаргахад.',
          Мэдэгдэл: 'захиалга, төлбөрийн явцыг мэдээлэхэд.',
        },
        'Эдгээр зөвшөөрлийг утасныхаа тохиргооноос хүссэн үедээ цуцалж болно. Хурууны хээ, царайны мэдээлэл утаснаас тань гарахгүй, бидэнд ирэхгүй.',
      ),
    ],
    en: [
      'Device permissions',
      termList(
        {
          Camera: 'to scan QR codes and photograph recyclables.',
          Location:
            'to show nearby points and orders and to set an address; ONLY while the app is open.',
          'Photo library': 'to attach the pictures that you choose.',
          Notifications: 'to keep you informed about orders and payments.',
        },
        "You can withdraw these permissions in your phone's settings at any time. Fingerprint and face data never leave your phone and never reach us.",
      ),
    ],
  },
  {
    mn: [
      'Юунд ашигладаг вэ',
      'Бүртгэлийг тань хөтлөх, захиалгыг ойрын цэгтэй холбох, тооцоо хийх, маргаан шийдвэрлэх, залилангаас сэргийлэх, үйлчилгээгээ сайжруулахад ашиглана. **Бид таны мэдээллийг зар сурталчилгаанд зориулж худалдахгүй.**',
    ],
    en: [
      'What we use it for',
      'We use your data to keep your account, match orders with nearby points, settle payments, resolve disputes, prevent fraud and improve the service. **We do not sell your data for advertising.**',
    ],
  },
  {
    mn: [
      'Хэнтэй хуваалцдаг вэ',
      termList(
        {
          'Үүлэн серверийн үйлчилгээ': 'нэвтрэлтийг шалгаж, бүртгэл, гүйлгээ, файлыг хадгална.',
          'Төлбөрийн үйлчилгээ үзүүлэгч':
            'төлбөрийг боловсруулна. Картын мэдээллийг тань бид харахгүй, хадгалахгүй.',
          'Медиа үйлчилгээ': 'профайлын зураг, видеог хадгалж, хүргэнэ.',
          'Мэдэгдэл хүргэх үйлчилгээ': 'мэдэгдлийг утсанд тань дамжуулна.',
          'Гүйлгээний нөгөө тал': 'захиалгыг гүйцэтгэхэд хэрэгтэй нэр, утас, хаягийг харна.',
        },
        'Тус бүрд нь зөвхөн шаардлагатай мэдээллийг дамжуулна. Хаяг хайх, газрын зураг үзэхэд хайсан үг, байршил газрын зургийн үйлчилгээнд очно. Төрийн байгууллагад хуульд заасан үндэслэлээр л мэдээлэл өгнө.',
      ),
    ],
    en: [
      'Who we share it with',
      termList(
        {
          'The cloud backend service':
            'checks sign-ins and stores accounts, transactions and files.',
          'The payment provider': 'processes payments. We neither see nor store your card details.',
          'The media service': 'stores and delivers profile pictures and videos.',
          'The push delivery service': 'carries notifications to your phone.',
          'The other side of a transaction':
            'sees the name, phone number and address needed to carry out the order.',
        },
        'Each receives only what it needs. When you search for an address or view a map, the search words and the location go to the map service. Authorities receive data only where the law requires it.',
      ),
    ],
  },
  {
    mn: [
      'Нэг удаагийн код',
      'И-мэйлээр илгээсэн код 10 минут хүчинтэй. Бид кодыг зөвхөн буцаан тайлах боломжгүй хэш хэлбэрээр хадгална.',
    ],
    en: [
      'One-time codes',
      'A code that we email you is valid for 10 minutes. We keep it only as a hash that cannot be reversed.',
    ],
  },
  {
    mn: [
      'Хадгалах хугацаа',
      'Мэдээллийг бүртгэл тань байх хугацаанд, санхүүгийн бичилтийг хуульд заасан хугацаанд хадгална. Нэвтрэлт 7 хоног хүчинтэй бөгөөд дараа нь дахин нэвтэрнэ.',
    ],
    en: [
      'How long we keep it',
      'We keep your data for as long as you have an account, and financial records for as long as the law requires. A sign-in lasts 7 days, after which you sign in again.',
    ],
  },
  {
    mn: [
      'Аюулгүй байдал',
      'Мэдээлэл шифрлэгдсэн холболтоор дамжина. Баримт бичиг, нотлох зургийг эрх бүхий хүн л хугацаатай холбоосоор үзнэ. Харин дахивар зарах, хог ачуулах хүсэлтэд хавсаргасан зураг нийтэд нээлттэй холбоостой тул холбоосыг нь мэдсэн хэн ч үзэж болно.',
    ],
    en: [
      'Security',
      'Data travels over encrypted connections. Documents and evidence photos open only for those entitled to them, through links that expire. Photos attached to a request to sell or to haul get public links: anyone who has the link can open them.',
    ],
  },
  {
    mn: [
      'Хүүхдийн мэдээлэл',
      '18 нас хүрээгүй хүүхэд зөвхөн сургуулийн хөтөлбөрөөр оролцоно. Бид нэр, нас, сургууль, анги зэрэг хөтөлбөрт шаардлагатай мэдээллийг л авна. Эцэг эх, асран хамгаалагч нь устгуулах хүсэлт гаргаж болно.',
    ],
    en: [
      "Children's data",
      'Children under 18 take part only through the school programme. We collect only what it needs, such as name, age, school and class. A parent or guardian may ask us to delete it.',
    ],
  },
  {
    mn: [
      'Холбоо барих',
      'Нууцлалтай холбоотой асуултаа **Заавар, тусламж** хэсэг дэх утас, и-мэйлээр ирүүлээрэй.',
    ],
    en: [
      'Contact',
      'For questions about privacy, use the phone number or email address under **Guides and help**.',
    ],
  },
]);

/**
 * These sections send readers to places in the app by name: Profile, History, Delete account, and
 * Guides and help. The names are plain words inside the strings, so renaming a screen means
 * editing them in both languages. The section on deletion says the account, history and points go,
 * and the next one lists the records that stay; read the two together before changing either,
 * along with the retention section of `PRIVACY`, which also keeps financial records for as long as
 * the law requires. The advice to empty the wallet and close orders concerns the time before
 * deletion, since the wallet cannot be used afterwards.
 */
export const RIGHTS = policyBody([
  {
    mn: [
      'Мэдээллээ харах',
      'Бүртгэлийн мэдээллээ **Профайл** хэсгээс, хийсэн гүйлгээгээ **Түүх** хэсгээс хүссэн үедээ харж болно.',
    ],
    en: [
      'Seeing your data',
      'You can see your account details under **Profile** and your transactions under **History** at any time.',
    ],
  },
  {
    mn: [
      'Мэдээллээ засах',
      'Нэр, утас, и-мэйл, хаягаа профайлаасаа өөрөө засна. Утас, и-мэйлээ солихдоо и-мэйлээр ирсэн кодоор баталгаажуулна.',
    ],
    en: [
      'Correcting it',
      'You can change your name, phone number, email and address in your profile. A new phone number or email is confirmed with a code that we email you.',
    ],
  },
  {
    mn: [
      'Бүртгэлээ бүрмөсөн устгах',
      '**Профайл → Бүртгэл устгах** гэж орж бүртгэлээ устгана. Бүртгэл, түүх, оноо тань устах бөгөөд **үүнийг буцаах боломжгүй.**',
    ],
    en: [
      'Deleting your account for good',
      'To delete your account, go to **Profile → Delete account**. Your account, history and points are removed, and **this cannot be undone.**',
    ],
  },
  {
    mn: [
      'Устгасны дараа юу үлдэх вэ',
      'Хуулиар хадгалах ёстой санхүүгийн бичилт болон гүйлгээний нөгөө талын баримт үлдэнэ. Тэдгээрийг өөр зорилгоор ашиглахгүй.',
    ],
    en: [
      'What remains afterwards',
      "Financial records that the law requires us to keep remain, as do the other side's records of your transactions. We use them for nothing else.",
    ],
  },
  {
    mn: [
      'Үлдэгдэл, дуусаагүй захиалга',
      'Устгахаасаа ӨМНӨ хэтэвчин дэх мөнгөө татаж, нээлттэй захиалгаа дуусгах эсвэл цуцлаарай. Устгасны дараа хэтэвчээ ашиглах боломжгүй.',
    ],
    en: [
      'A balance or an open order',
      'BEFORE you delete your account, withdraw the money in your wallet and finish or cancel your open orders. You cannot use the wallet afterwards.',
    ],
  },
  {
    mn: [
      'Тусламж авах',
      'Бүртгэлдээ нэвтэрч чадахгүй байвал **Заавар, тусламж** хэсэг дэх сувгаар бидэнд хандаарай.',
    ],
    en: [
      'Getting help',
      "If you can't sign in to your account, reach us through the contacts under **Guides and help**.",
    ],
  },
]);

/**
 * Two periods of 72 hours appear here: one to open a dispute, counted from the confirmation, and
 * one for the review. Together with `TERMS` they add up: a transaction nobody answers is confirmed
 * at hour 72 and, by this wording, can be disputed until hour 144. The sections follow the course
 * of a case, from checking the history to the applicable law, so a new step belongs at its place
 * in that order. The agreements have an unexported clause of the same name; it is a separate,
 * shorter text, but its review period must match this one.
 */
export const DISPUTES = policyBody([
  {
    mn: [
      'Эхлээд түүхээ шалгах',
      'Гүйлгээ бүрийн материал, жин, дүн **Түүх** хэсэгт хадгалагддаг. Тушаасан зүйлтэйгээ эхлээд тулгаж үзээрэй.',
    ],
    en: [
      'Check your history first',
      'The materials, weights and amount of every transaction are kept under **History**. Compare them with what you handed in.',
    ],
  },
  {
    mn: [
      'Маргаан нээх',
      'Жин, дүн зөрсөн бол гүйлгээ баталгаажсанаас хойш **72 цагийн дотор** тухайн гүйлгээн дээр маргаан нээж, шалтгаанаа бичнэ үү.',
    ],
    en: [
      'Opening a dispute',
      "If the weight or the amount doesn't match, open a dispute on that transaction **within 72 hours** of its confirmation and give your reason.",
    ],
  },
  {
    mn: [
      'Хянан шалгах',
      'Бид хоёр талын тайлбар, зураг, QR баталгаажуулалтын бүртгэлийг **72 цагийн дотор** хянана. Шаардлагатай бол нэмэлт мэдээлэл хүснэ.',
    ],
    en: [
      'Review',
      "We review both sides' statements, the photos and the QR confirmation record **within 72 hours**. We may ask for more information.",
    ],
  },
  {
    mn: [
      'Шийдвэр',
      'Шийдвэрийг хоёр талд мэдэгдэнэ. Дүнг залруулах шаардлагатай бол зөрүүг хэтэвчээр дамжуулан тооцно.',
    ],
    en: [
      'The outcome',
      'We tell both sides our decision. If the amount needs correcting, the difference is settled through the wallet.',
    ],
  },
  {
    mn: [
      'Шийдвэртэй санал нийлэхгүй бол',
      '**Заавар, тусламж** хэсэг дэх утас, и-мэйлээр хандаж дахин хянуулж болно.',
    ],
    en: [
      'If you disagree',
      'You can ask for a second review using the phone number or email address under **Guides and help**.',
    ],
  },
  {
    mn: [
      'Мөрдөх хууль',
      'Харилцан тохиролцож чадаагүй маргааныг Монгол Улсын хууль тогтоомжийн дагуу шийдвэрлэнэ.',
    ],
    en: [
      'Applicable law',
      'A dispute that cannot be settled by agreement is resolved under the laws of Mongolia.',
    ],
  },
]);

/**
 * Written directly as a pair, without `policyBody`, since it has no heading. It carries no
 * `LongText` annotation, yet `longTextsIn` still collects it, because that check looks only for a
 * string `mn` and the presence of `en`. Renaming either property would drop the line from the
 * dictionary without a type error here. The whole Mongolian string, name and separator included,
 * is the key, so a screen has to pass `CLOSING_LINE.mn` as it is and not a part of it.
 */
export const CLOSING_LINE = {
  mn: 'Velmora · Эдгээр журам өөрчлөгдвөл бид аппаар мэдэгдэнэ.',
  en: 'Velmora · If these policies change, we will tell you in the app.',
};
