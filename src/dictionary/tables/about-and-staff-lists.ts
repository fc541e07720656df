/**
 * Pairs Mongolian interface text with its English, with the whole Mongolian string as the key, so
 * changing even a comma, a capital or the single-character ellipsis in a key makes it a different
 * entry. Хичээл and хичээл are separate keys for that reason, giving Lesson and lesson. Some
 * sentences are cut in two: the verb үлдэнэ opens the second Mongolian piece, but its English,
 * remains, sits in the first, so both halves must be reworded together. Entries that start in
 * lower case, such as "plan granted.", read as the tail of a longer line. Two entries, the
 * recyclables slogan and the new-account heading, also stand in AUTH with the same English.
 */
export const ABOUT_AND_STAFF_LISTS = {
  'Шинэчлэлт бэлэн боллоо': 'The update is ready',
  'Шинэчлэлт татагдаж дууслаа. Аппыг дахин ачаалснаар идэвхжинэ.':
    'The update has finished downloading. Restart the app to apply it.',
  'Одоо шинэчлэх': 'Update now',
  Дараа: 'Later',
  'Утсанд мэдэгдэл авах': 'Receive notifications on this phone',
  'Идэвхтэй багц': 'Active plan',
  'Багц олгох': 'Grant a plan',
  'багц олголоо.': 'plan granted.',
  'багц олгож, бүртгэлийг сэргээлээ.': 'plan granted and the account restored.',
  'Багц хаах': 'Close plan',
  'Багцыг хаалаа.': 'The plan has been closed.',
  'Багц олдсонгүй': 'No plan found',
  'Багц хаагдана — хэрэглэгч шинэ захиалга үүсгэж чадахгүй болно.':
    'The plan will be closed — the user will no longer be able to create new orders.',
  'Бүртгэл нь идэвхтэй хэвээр': 'The account remains active',
  'үлдэнэ (нэвтэрч, түүхээ харна). Дараа нь дахин багц олгож болно.':
    '(they can still sign in and view their history). A plan can be granted again later.',
  'Шинэ дуусах огноо': 'New expiry date',
  'Дуусах огноог шинэчиллээ.': 'The expiry date has been updated.',
  'Ирээдүйн огноо сонговол дууссан багц дахин идэвхжинэ.':
    'Choosing a future date reactivates an expired plan.',
  'Энэ бол хуучин хугацаа — үйлдэл нь хэрэглэгчийн одоогийн багцад хамаарна.':
    "This is a past period — the action applies to the user's current plan.",
  'Төлбөргүй (₮0) бүртгэгдэнэ — орлогын тайланд орохгүй. Хүчинтэй багц байвал түүний дээр нэмж сунгана.':
    'Recorded as free of charge (₮0) — it does not appear in revenue reports. If a valid plan exists, this extends it.',
  'Жишээ: төлбөр амжилтгүй болсон тул нөхөж олгов':
    'e.g. granted as compensation after a failed payment',
  'Админ олгосон': 'Granted by an administrator',
  'Админы бүртгэлд (audit log) хадгалагдана.': 'This is recorded in the administrative audit log.',
  'Хөнгөлөлттэй хугацаанд': 'In the grace period',
  хоног: 'days',
  'хоногт дуусна': 'days until expiry',
  'холбоо барих': 'contact',
  'Нэр, и-мэйл, багцаар хайх…': 'Search by name, e-mail or plan…',
  'Энэ шүүлтэд тохирох багц алга байна.': 'No plans match this filter.',
  'Уншихад алдаа гарлаа': 'Failed to load',
  'Үйлдэл амжилтгүй боллоо.': 'The action failed.',
  'Сургалтын бүртгэл': 'Course registrations',
  'Сургалтад бүртгүүлсэн хүмүүс': 'People registered for courses',
  'Нэр, утас, сургалтаар хайх…': 'Search by name, phone or course…',
  'Одоогоор бүртгэл алга.': 'There are no registrations yet.',
  'Энэ шүүлтэд тохирох бүртгэл алга.': 'No registrations match this filter.',
  'Мэдээ, сургалтад бичигдсэн сэтгэгдлийг хянах':
    'Moderate comments left on news articles and courses',
  'Агуулга, нэрээр хайх…': 'Search by content or name…',
  'Одоогоор сэтгэгдэл алга.': 'There are no comments yet.',
  'Энэ шүүлтэд тохирох сэтгэгдэл алга.': 'No comments match this filter.',
  'Сайн дурын хүсэлт': 'Volunteer requests',
  'Вэб сайтын маягтаар ирсэн хүсэлтүүд': 'Requests submitted through the website form',
  'Нэр, утас, и-мэйлээр хайх…': 'Search by name, phone or e-mail…',
  'Одоогоор хүсэлт ирээгүй байна.': 'No requests have been received yet.',
  'Энэ шүүлтэд тохирох хүсэлт алга.': 'No requests match this filter.',
  Тэмдэглэл: 'Notes',
  Хичээлүүд: 'Lessons',
  Хичээл: 'Lesson',
  хичээл: 'lesson',
  'Төрлөөр шүүх': 'Filter by type',
  'Бүх төрөл': 'All types',
  'Ангилалаар шүүх': 'Filter by category',
  'Бүх ангилал': 'All categories',
  'Материал сонгох': 'Choose materials',
  'Дахивар бол хаягдал биш': "Recyclables aren't waste",
  'ШИНЭЭР БҮРТГҮҮЛЭХ': 'CREATE A NEW ACCOUNT',
  'Огноо буруу байна. ЖЖЖЖ-СС-ӨӨ хэлбэрээр бичнэ үү.':
    'Invalid date. Please use the YYYY-MM-DD format.',
  'Төлбөр хараахан баталгаажаагүй байна. Төлбөрөө хийсэн бол хэдхэн минутын дараа бүртгэлээ шалгана уу.':
    'The payment has not been confirmed yet. If you have paid, please check your registration again in a few minutes.',
  'Төлбөр хараахан баталгаажаагүй байна. Төлбөрөө хийсэн бол хэдхэн минутын дараа захиалгаа шалгана уу.':
    'The payment has not been confirmed yet. If you have paid, please check your order again in a few minutes.',
  'Бид хэн бэ': 'Who we are',
  'Сургалт, нөлөөлөл, төслөөр ажилладаг.': 'We work through training, advocacy and projects.',
  'Алсын хараа': 'Vision',
  'Бидний замнал': 'Our journey',
  'Бидний зорилтууд': 'Our objectives',
  'Хог хаягдлыг эх үүсвэр дээр нь зөв ангилан ялгах дадлыг төлөвшүүлэх.':
    'Build the habit of sorting waste properly at its source.',
  'Дахин ашиглах, дахин боловсруулах үйл ажиллагааг дэмжих.': 'Support reuse and recycling.',
  'Байгаль орчны боловсрол, олон нийтийн мэдлэгийг дээшлүүлэх.':
    'Raise environmental education and public awareness.',
  'Иргэн, аж ахуйн нэгж, төрийн байгууллагуудын хамтын ажиллагааг өргөжүүлэх.':
    'Widen cooperation between citizens, businesses and public bodies.',
  'Дугуй эдийн засгийн хөгжлийг дэмжих санаачилгыг хэрэгжүүлэх.':
    'Carry out initiatives that advance the circular economy.',
  'Биднийг хөтлөх үнэт зүйлс': 'The values that guide us',
  'Байгаль орчноо хайрлах': 'Care for the environment',
  'Эх дэлхийгээ ирээдүй хойч үедээ цэвэр, эрүүл хэвээр өвлүүлнэ.':
    'We hand our planet on to future generations clean and healthy.',
  'Ил тод, хариуцлагатай': 'Transparent and accountable',
  'Үйл ажиллагаа, санхүүгээ нээлттэй, шударгаар удирдана.':
    'We run our work and finances openly and fairly.',
  'Иргэн, байгууллага, төртэй хүчээ нэгтгэж үр дүнд хүрнэ.':
    'We achieve results by joining forces with citizens, organizations and government.',
  'Инноваци, бүтээлч шийдэл': 'Innovation and creativity',
  'Шинэлэг арга, технологиор асуудлыг бүтээлчээр шийднэ.':
    'We solve problems creatively with new methods and technology.',
  'Тогтвортой хөгжил': 'Sustainable development',
  'Байгаль, нийгэм, эдийн засгийн тэнцвэрийг эрхэмлэнэ.':
    'We value the balance of nature, society and the economy.',
  'Бидний баг': 'Our team',
  'Хөтөлбөрийг өдөр бүр урагшлуулж буй хүмүүс.':
    'The people who move the programme forward every day.',
  'Багийн мэдээлэл удахгүй нэмэгдэнэ.': 'Team details are coming soon.',
  'Гэртээ лонх, цаас, төмрөө тусад нь хуримтлуулна':
    'Collect bottles, paper and scrap separately at home',
  'Ойрын дахивар нөөцийн цэгийг газрын зургаас олж очно': 'Find a nearby point on the map and go',
  'Цэг дээр жинлүүлж QR уншуулна': 'Have it weighed at the point and scan the QR',
  'Мөнгө хэтэвчинд шууд орж, банкны данс руугаа татна':
    'The money lands in your wallet — withdraw it to your bank',
  'Байгууллагаа бүртгэж багцаа сонгоно': 'Register the organization and choose a plan',
  'Дахивар ачуулах захиалга үүсгэнэ': 'Create a collection order',
  'Ойролцоох цэг хүлээн аваад ирж ачна': 'A nearby center accepts it and collects',
  'Тооцоо байгууллагын хэтэвчээр хийгдэнэ': "Settlement runs through the organization's wallet",
  'Гэрчилгээ, хаягаа бүртгүүлнэ': 'Register your licence and address',
  'Ойролцоох захиалгуудыг хүлээн авна': 'Accept nearby orders',
  'Маршрутаа төлөвлөж явна': 'Plan your route and drive it',
  'QR уншуулж худалдан авалтаа бүртгэнэ': 'Scan the QR to record each purchase',
  'Жин, үнэ дээр санал зөрвөл яах вэ?': 'What if we disagree on the weight or price?',
};
