import { settings } from '@/settings';

const provider = settings.paymentProviderHost;

export const STAFF_SETTINGS = {
  'Тохиргоо хадгалагдлаа': 'Settings saved',
  'Платформын тохиргоо': 'Platform settings',
  'Тохиргоо ачаалахад алдаа гарлаа': 'Failed to load settings',
  'Зарим утга буруу байна.': 'Some values are invalid.',
  'Хадгалаагүй өөрчлөлт байна.': 'You have unsaved changes.',
  'Дарж хадгалснаар хэрэгжинэ.': 'Changes take effect once you save.',
  '(анхдагч)': '(default)',
  'Одоогийн:': 'Current:',
  'Шинэ утга оруулах': 'Enter a new value',
  'Шинэ утга': 'New value',
  'Гүйлгээний нийт шимтгэлийн хуваарилалт': 'How the total transaction commission is split',
  'Платформын шимтгэл': 'Platform commission',
  'Платформын өөрийн авах хувь. 0–20%. (Хадгалахад харьцаа болгон хувиргана.)':
    "The platform's own share. 0–20%. (Converted to a ratio on save.)",
  '0–20 хооронд тоо оруулна уу.': 'Enter a number between 0 and 20.',
  'Нийт шимтгэл (byl + платформ)': 'Total commission (byl + platform)',
  'Багцын үнэ': 'Plan prices',
  'Захиалгын багцын үнэ ба санал болгох багц': 'Subscription plan prices and the recommended plan',
  '₮100 туршилтын багцын үнэ.': 'Price of the ₮100 test plan.',
  'Багцын үнэ (төгрөг).': 'Plan price (MNT).',
  'Эерэг бүхэл тоо оруулна уу.': 'Enter a positive whole number.',
  'Тест багц идэвхтэй (₮100)': 'Test plan enabled (₮100)',
  'Идэвхжүүлбэл бүртгэл/төлбөрийн хэсэгт ₮100 туршилтын багц харагдана.':
    'When enabled, the ₮100 test plan appears in signup and checkout.',
  'Байгууллага урьдчилж багц авах': 'Businesses subscribe upfront',
  'Асаалттай бол байгууллага, дахивар нөөцийн цэг апп руу орохын өмнө багцаа төлнө. Унтраалттай бол үйлдэл хийх үед нь асууна.':
    'When on, organizations and centers pay for a plan before entering the app. When off, they are asked at the point of action.',
  'Санал болгох багц': 'Recommended plan',
  'Багц сонгох дэлгэцэд онцолж харуулах багц.': 'The plan highlighted on the plan picker screen.',
  'Иргэний багц': 'Citizen plan',
  'Иргэний захиалгын багцын үнэ ба гэрээний хувилбар':
    'Citizen subscription plan prices and contract version',
  'Иргэний багцын үнэ (төгрөг).': 'Citizen plan price (MNT).',
  'Гэрээний хувилбар': 'Contract version',
  'Хамтын ажиллагааны гэрээний одоогийн хувилбар (org/center дахин гарын үсэг зурах). 1–100000.':
    'Current version of the partnership contract (orgs/centers must re-sign). 1–100000.',
  '1–100000 хооронд бүхэл тоо.': 'Whole number between 1 and 100000.',
  'Урамшуулал оноо': 'Reward points',
  'Оноо цуглуулах ба хөнгөлөлтөд ашиглах тохиргоо':
    'Settings for earning points and redeeming them for discounts',
  'Урамшуулал оноо идэвхтэй': 'Reward points enabled',
  'Идэвхтэй үед худалдан авалт/хог ачуулалтаас оноо цуглуулж, хөнгөлөлтөд ашиглана.':
    'When enabled, purchases and waste pickups earn points that can be redeemed for discounts.',
  'Оноо цуглуулах хувь': 'Points earn rate',
  'Гүйлгээний дүнгээс оноогоор олгох хувь (1 = 1%). 0–100. (Бутархай зөвшөөрнө.)':
    'Percentage of the transaction awarded as points (1 = 1%). 0–100. (Decimals allowed.)',
  '0–100 хооронд тоо оруулна уу.': 'Enter a number between 0 and 100.',
  '1 онооны үнэ': 'Value of 1 point',
  'Хөнгөлөлтөд ашиглах үед 1 онооны төгрөгийн дүн. 0-ээс дээш. (Бутархай зөвшөөрнө.)':
    'The MNT value of 1 point when redeemed. 0 or more. (Decimals allowed.)',
  '0–1,000,000 хооронд тоо.': 'Number between 0 and 1,000,000.',
  'Хамгийн их хөнгөлөлт': 'Max discount',
  'Захиалгын дүнгийн хэдэн хувийг оноогоор хөнгөлж болох. 0–100.':
    'The percentage of an order that can be discounted with points. 0–100.',
  '0–100 хооронд бүхэл тоо.': 'Whole number between 0 and 100.',
  'Дэлгүүрийн хүргэлт': 'Shop delivery',
  'Хүргэлт асаах/унтраах ба тогтмол хүргэлтийн төлбөр':
    'Enable/disable delivery and a flat delivery fee',
  'Хүргэлт идэвхтэй': 'Delivery enabled',
  'Идэвхтэй үед худалдан авагч хүргэлт эсвэл өөрөө авахыг сонгоно. Унтраасан үед зөвхөн өөрөө авах.':
    'When enabled, buyers choose delivery or pickup. When disabled, pickup only.',
  'Хүргэлтийн төлбөр': 'Delivery fee',
  'Хүргэлт сонгосон үед нэмэгдэх тогтмол төлбөр (төгрөг). 0-ээс дээш.':
    'Flat fee added when delivery is selected (MNT). 0 or more.',
  '0-ээс дээш тоо оруулна уу.': 'Enter a number 0 or greater.',
  'Өөрөө авах цэг': 'Pickup point',
  'Худалдан авагч "Өөрөө авах" сонгоход харагдах очих хаяг. Газрын зураг/GPS-ээр тэмдэглэнэ.':
    'The pickup address shown to buyers who choose "Pickup". Marked on map/GPS.',
  'Хог ачуулах хураамж': 'Waste pickup fee',
  'Иргэний хог ачуулалтын хураамж тооцох тохиргоо':
    'Settings for calculating the citizen waste pickup fee',
  'Суурь хураамж': 'Base fee',
  'Хог ачуулалтын суурь хураамж (төгрөг). 0-ээс дээш.':
    'Base fee for a waste pickup (MNT). 0 or more.',
  '0–10,000,000 хооронд бүхэл тоо.': 'Whole number between 0 and 10,000,000.',
  'Километрийн хураамж': 'Per-kilometer fee',
  'Үнэгүй радиусаас цааш 1 км тутамд нэмэх хураамж (төгрөг). 0-ээс дээш.':
    'Fee added per km beyond the free radius (MNT). 0 or more.',
  'Нэгжийн хураамж': 'Per-unit fee',
  'Хогийн нэгж тутамд нэмэх хураамж (төгрөг). 0-ээс дээш.':
    'Fee added per unit of waste (MNT). 0 or more.',
  'Үнэгүй радиус': 'Free radius',
  'Энэ радиус доторх зайд километрийн хураамж авахгүй (км). 0–1000. (Бутархай зөвшөөрнө.)':
    'No per-km fee is charged within this radius (km). 0–1000. (Decimals allowed.)',
  км: 'km',
  '0–1000 хооронд тоо.': 'Number between 0 and 1000.',
  'Хамгийн бага хураамж': 'Minimum fee',
  'Хог ачуулалтын хураамжийн доод хязгаар (төгрөг). 0-ээс дээш.':
    'Lower bound for the waste pickup fee (MNT). 0 or more.',
  'Хамгийн их хураамж': 'Maximum fee',
  'Хог ачуулалтын хураамжийн дээд хязгаар (төгрөг). 0-ээс дээш.':
    'Upper bound for the waste pickup fee (MNT). 0 or more.',
  'Платформын шимтгэл (хог)': 'Platform commission (pickup)',
  'Хог ачуулалтын хураамжаас платформын авах хувь. 0–50%. (Хадгалахад харьцаа болгон хувиргана.)':
    "The platform's share of the waste pickup fee. 0–50%. (Converted to a ratio on save.)",
  '0–50 хооронд тоо оруулна уу.': 'Enter a number between 0 and 50.',
  'Цэгийн дээд радиус': 'Max center radius',
  'Хог ачуулах захиалга зөвхөн энэ радиус дотор цэг байвал зөвшөөрнө (км). 1–1000.':
    'A waste pickup order is only allowed if a center is within this radius (km). 1–1000.',
  '1–1000 хооронд бүхэл тоо.': 'Whole number between 1 and 1000.',
  'Хугацаа / хязгаар': 'Timing / limits',
  'Амьдралын мөчлөг ба хязгаарын утгууд': 'Lifecycle and limit values',
  'QR код хүчинтэй': 'QR code validity',
  'Баталгаажуулалтын QR код хүчинтэй байх хугацаа (минут). 1–1440.':
    'How long a verification QR code stays valid (minutes). 1–1440.',
  минут: 'min',
  '1–1440 хооронд бүхэл тоо.': 'Whole number between 1 and 1440.',
  'Авто-баталгаажуулалт': 'Auto-verification',
  'Хариу өгөгдөөгүй баталгаажуулалт автоматаар орлого болох хугацаа (цаг). 1–720.':
    'How long before an unanswered verification is auto-credited as income (hours). 1–720.',
  '1–720 хооронд бүхэл тоо.': 'Whole number between 1 and 720.',
  'Цоожны хугацаа': 'Lock duration',
  'Уншсан боловч баталгаажаагүй QR түгжээтэй байх хугацаа (минут). 1–1440.':
    'How long a scanned but unconfirmed QR stays locked (minutes). 1–1440.',
  'Үнэлгээ нуух': 'Rating hold',
  'Үнэлгээ нийтэд харагдахаас өмнө нуугдах хугацаа (өдөр). 0–365.':
    'How long a rating stays hidden before going public (days). 0–365.',
  '0–365 хооронд бүхэл тоо.': 'Whole number between 0 and 365.',
  'Багцын хөнгөлөлтийн хугацаа': 'Plan grace period',
  'Багц дууссаны дараа дуусгавар болохоос өмнөх нэмэлт хугацаа (өдөр). 0–90.':
    'Extra time after a plan expires before it fully lapses (days). 0–90.',
  '0–90 хооронд бүхэл тоо.': 'Whole number between 0 and 90.',
  'Авто-сунгалт урьдчилах': 'Auto-renew lead time',
  'Багц дуусахаас хэдэн өдрийн өмнө автоматаар сунгах нэхэмжлэх үүсгэх (өдөр). 0–30.':
    'How many days before a plan expires to auto-create a renewal invoice (days). 0–30.',
  '0–30 хооронд бүхэл тоо.': 'Whole number between 0 and 30.',
  'Захиалга хүчинтэй': 'Order validity',
  'Нээлттэй захиалга идэвхтэй байх хугацаа (цаг). 1–720.':
    'How long an open order stays active (hours). 1–720.',
  'Нэхэмжлэх хүчинтэй': 'Invoice validity',
  'Цэгт илгээсэн нэхэмжлэх төлөгдөөгүй байх хугацаа (цаг). 1–720.':
    'How long an invoice sent to a center can stay unpaid (hours). 1–720.',
  'Хувь хүний төлбөрийн босго': 'Individual payout threshold',
  'Хувь хүн долоо хоногийн төлбөрт орохын тулд хэтэвчинд байх хамгийн бага үлдэгдэл (төгрөг). 0–1,000,000.':
    'Minimum wallet balance an individual needs to be included in the weekly payout (MNT). 0–1,000,000.',
  '0–1,000,000 хооронд бүхэл тоо.': 'Whole number between 0 and 1,000,000.',
  'Маргаан шийдвэрлэх хугацаа (SLA)': 'Dispute resolution time (SLA)',
  'Маргааныг шийдвэрлэхэд админд олгох хугацаа (цаг). 1–720 (30 хүртэл хоног).':
    'Time given to admins to resolve a dispute (hours). 1–720 (up to 30 days).',
  'Нүүр хуудасны хөл хэсэгт харагдах мэдээлэл': 'Information shown in the landing page footer',
  'Холбоо барих утасны дугаар.': 'Contact phone number.',
  'Холбоо барих и-мэйл хаяг.': 'Contact email address.',
  'Албан ёсны хаяг.': 'Official address.',
  'Ажиллах цаг': 'Working hours',
  'Ажиллах цагийн мэдээлэл.': 'Working hours information.',
  'Сошиал холбоос': 'Social links',
  'Тусламжийн хуудсанд харагдах сошиал суваг': 'Social channels shown on the Help screen',
  'Facebook хуудасны URL.': 'Facebook page URL.',
  'Instagram профайлын URL.': 'Instagram profile URL.',
  'Messenger чатын URL.': 'Messenger chat URL.',
  'YouTube сувгийн URL.': 'YouTube channel URL.',
  'Аюулгүй байдал': 'Security',
  'Нэвтрэх OTP, бүртгэлийн хандалт ба шаардах баримт':
    'Login OTP, registration access and required documents',
  'Админ нэвтрэх OTP': 'Admin login OTP',
  'Идэвхтэй үед админ нэвтрэхэд и-мэйлээр илгээсэн нэг удаагийн код шаардана.':
    'When enabled, admin login requires a one-time code sent by email.',
  'Хэрэглэгч нэвтрэх OTP': 'User login OTP',
  'Идэвхтэй үед хэрэглэгч нэвтрэхэд и-мэйлээр илгээсэн нэг удаагийн код шаардана.':
    'When enabled, user login requires a one-time code sent by email.',
  'Байгууллагын гэрчилгээ шаардах': 'Require business documents',
  'Унтраасан үед байгууллага, цэг бүртгүүлэхэд гэрчилгээ, зөвшөөрөл ачаалах алхам харагдахгүй бөгөөд үлдсэн мэдээллээ бөглөөд шууд бүртгүүлнэ. Баримт хэзээ ч заавал байх шаардлагагүй байсан.':
    'When off, organizations and centers no longer see the certificate/permit upload step and register with the remaining details. The documents were never mandatory.',
  'Бүртгүүлэх болон нууц үг сэргээх үед OTP үргэлж шаардагдана (унтраах боломжгүй).':
    'OTP is always required for signup and password reset (cannot be disabled).',
  'Зөвхөн кодоос. Засварлах боломжгүй.': 'From code only. Not editable.',
  'Тест багц': 'Test plan',
  'Хэвээр үлдээх': 'Keep current',
  [`${provider} шимтгэл (орлого)`]: `${provider} fee (income)`,
  [`${provider}-тэй холбоотой утга — зөвхөн кодоос`]: `${provider}-related value — from code only`,
  [`${provider} тогтмол`]: `${provider} constants`,
  [`${provider} шилжүүлгийн шимтгэл (төлбөр)`]: `${provider} transfer fee (payout)`,
};
