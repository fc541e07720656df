/**
 * Gives the English for plans, payment, verification documents and the contract. Keys ending in
 * "#1" carry the singular beside a plain plural key: "өдөр" gives "days", "өдөр#1" gives "day".
 * Some entries are halves around a number: "An invoice is created", 3, "days before your plan
 * ends", or 1 with "day before your plan ends", so both halves must change together. Two QPay keys
 * differ only by a space before the hyphen, and each is needed for its own spelling. The unpaid
 * message quotes "Check payment", which must stay equal to that button's entry. Several keys share
 * "Approved" or "Pending", so English cannot be mapped back.
 */
export const MEMBERSHIP = {
  'Мэдээллээ оруулаад илгээнэ үү. Админ шалгаад баталгаажуулмагц танд мэдэгдэнэ.':
    'Fill in your details and send them. We will let you know once an admin has checked and approved them.',
  'Төлбөр амжилттай хийгдлээ. Та одооноос бүх үйлчилгээг ашиглах боломжтой.':
    'Payment went through. You can use every service from now on.',
  'Гэрээгээ хадгалах': 'Save your contract',
  'Гэрээгээ PDF файлаар татаж авах, эсвэл и-мэйлээрээ хүлээн авах боломжтой.':
    'You can download your contract as a PDF file, or receive it by email.',
  'PDF татах': 'Download PDF',
  'И-мэйлээр авах': 'Receive by email',
  'Бэлтгэж байна…': 'Preparing…',
  'Гэрээг хөтчөөр нээв. Тэндээсээ хадгална уу.':
    'The contract opened in your browser. Save it from there.',
  'Гэрээг илгээлээ:': 'Contract sent to:',
  'Гэрээг бэлтгэж чадсангүй. Дахин оролдоно уу.':
    'Could not prepare the contract. Please try again.',
  'И-мэйл илгээж чадсангүй. Дахин оролдоно уу.': 'Could not send the email. Please try again.',
  'Зөвхөн байгууллага, дахивар нөөцийн цэг гэрээтэй.':
    'Only organisations and recyclable material collection points have a contract.',
  'Гэрээ олдсонгүй.': 'Contract not found.',
  'И-мэйл илгээх тохиргоо хараахан хийгдээгүй байна.': 'Email sending has not been configured yet.',
  'И-мэйл илгээхэд алдаа гарлаа. Дахин оролдоно уу.':
    'Something went wrong while sending the email. Please try again.',
  'Хамтын ажиллагааны гэрээнд гарын үсэг зурна уу. Одоохондоо ажиллахад хориг тавиагүй.':
    'Please sign the cooperation contract. Nothing is blocked for now.',
  'өдөр#1': 'day',
  'өдөр хэтэрсэн#1': 'day overdue',
  'хоногийн өмнө нэхэмжлэх үүснэ#1': 'day before your plan ends',
  'Утасны дугаар яг 8 оронтой байх ёстой.': 'Phone number must be exactly 8 digits.',
  'Бүртгэл баталгаажуулах': 'Verify your account',
  'Баримтууд нууцлалтай хадгалагдана. Зөвхөн та болон админ үзэх боломжтой.':
    'Documents are stored securely. Only you and the admin can view them.',
  'ачаалж байна…': 'uploading…',
  'Байгууллага / СӨХ-ийн регистрийн дугаар (заавал биш)':
    'Company / HOA registration number (optional)',
  'Мэргэжил / албан тушаал': 'Profession / position',
  'Сонгох…': 'Select…',
  'Мэргэжлээ бичнэ үү': 'Enter your profession',
  'Жишээ: Ахлах мэргэжилтэн': 'e.g. Senior specialist',
  'Туршилтын төлбөр': 'Test payment',
  'Хамгийн их хэмнэлт': 'Best value',
  'Төлбөр эхлүүлэхэд алдаа гарлаа.': "Couldn't start the payment.",
  'Симуляц амжилтгүй.': 'Simulation failed.',
  'Төлбөр амжилттай': 'Payment successful',
  'багц идэвхжлээ.': 'plan activated.',
  'byl төлбөр': 'byl payment',
  'Хөгжүүлэлтийн орчинд бодит төлбөр хийгдэхгүй. Доорх товчоор төлбөрийг баталгаажуулна.':
    'No real payment is made in the development environment. Confirm the payment with the button below.',
  'Төлбөр баталгаажуулах (туршилт)': 'Confirm payment (test)',
  'byl лавлагаа:': 'byl reference:',
  'Багц сонгох': 'Choose a plan',
  'Захиалга үүсгэхийн тулд идэвхтэй багц шаардлагатай. Хүссэн үедээ сунгах боломжтой.':
    'An active plan is required to create orders. You can renew anytime.',
  'Захиалга хүлээн авч, ачилт хийхэд идэвхтэй багц шаардлагатай.':
    'An active plan is required to receive orders and make pickups.',
  'byl-ээр төлөх': 'Pay with byl',
  '(QPay, карт) -ээр баталгаажна. Багц идэвхжсэний дараа баримт бичгээ илгээнэ.':
    'is confirmed via (QPay, card). After the plan is activated, submit your documents.',
  '(QPay, карт)-ээр баталгаажна. Багц идэвхжсэний дараа баримт бичгээ илгээнэ.':
    'is confirmed via (QPay, card). After the plan is activated, submit your documents.',
  Дуусах: 'Expires',
  'Төлбөр баталгаажиж байна, түр хүлээнэ үү…': 'Payment is being confirmed, please wait…',
  'Төлбөр хараахан баталгаажаагүй байна.': 'Payment has not been confirmed yet.',
  'Багц олдсонгүй. Эхлээд багцаа сонгоно уу.': 'No plan found. Please choose a plan first.',
  'Төлбөр амжилтгүй боллоо. Дахин оролдоно уу.': 'Payment failed. Please try again.',
  'Хөгжүүлэлтийн орчин: бодит төлбөр хийгдэхгүй. Доорх товчоор төлбөрийг баталгаажуулна.':
    'Development environment: no real payment is made. Confirm the payment with the button below.',
  'byl төлбөрийг баталгаажуулж байна. Төлбөр хийсний дараа энэ хуудас автоматаар шинэчлэгдэнэ.':
    'Confirming the byl payment. This page will update automatically once payment is made.',
  'Төлбөрөө шалгах': 'Check payment',
  'byl төлбөрийг шалгаж байна, түр хүлээнэ үү…': 'Verifying byl payment, please wait…',
  'Баримт бичиг шаардлага хангаагүй.': 'The documents did not meet the requirements.',
  'Бүртгэл татгалзсан': 'Registration declined',
  'Бүртгэлийг шалгаж байна': 'Reviewing your registration',
  'Та доорх тайлбарыг уншаад баримтаа дахин ачаална уу.':
    'Please read the explanation below and re-upload your documents.',
  'Таны бүртгэлийг боловсруулж байна. Баталгаажмагц энэ хуудас автоматаар шилжинэ.':
    'Your registration is being processed. This page will move on automatically once approved.',
  'Баримт дахин ачаалах': 'Re-upload documents',
  'Хүлээгдэж буй хугацаанд та профайлаа засварлах боломжтой. Баталгаажмагц бид танд мэдэгдэнэ.':
    "While you wait, you can edit your profile. We'll notify you once approved.",
  'Нүүр хуудас': 'Home',
  'Үргэлжлүүлэхийн тулд дараах мэдээллийг бөглөнө үү.':
    'Please fill in the following details to continue.',
  'Профайл засах': 'Edit profile',
  'Ачаалахад алдаа гарлаа': 'Failed to load',
  'Эзэмшигчийн иргэний үнэмлэх': "Owner's national ID",
  'Заавал шаардлагатай баримтуудыг ачаална уу.': 'Please upload the required documents.',
  'Төлбөр хараахан баталгаажаагүй байна. Төлбөрөө хийсэн бол "Төлбөрөө шалгах" дарна уу.':
    'Payment not confirmed yet. If you paid, press "Check payment".',
  'byl лавлагаа': 'byl reference',
  'KYC баримт': 'KYC documents',
  'Хүлээгдэж байгаа': 'Pending',
  Зөвшөөрсөн: 'Approved',
  Татгалзсан: 'Rejected',
  'Хамтын ажиллагааны гэрээ': 'Cooperation agreement',
  'Гэрээний нөхцөлтэй танилцаж, зөвшөөрч байна':
    'I have read and accept the terms of the agreement',
  'Гарын үсэг': 'Signature',
  'Зөвшөөрч баталгаажуулах': 'Accept and confirm',
  Гэрээ: 'Agreement',
  'Гэрээ байгуулсан': 'Agreement signed',
  Хувилбар: 'Version',
  'Гэрээ байгуулаагүй байна': 'No agreement signed',
  'Захиалга үүсгэх, хүлээн авахын тулд хамтын ажиллагааны гэрээтэй танилцаж, зөвшөөрснөө баталгаажуулна уу.':
    'To create and receive orders, please review the cooperation agreement and accept it.',
  'Гэрээ байгуулах': 'Sign agreement',
  'Үргэлжлүүлэхийн тулд гэрээний нөхцөлтэй танилцаж, зөвшөөрснөө баталгаажуулна уу.':
    'To continue, please review the terms of the agreement and accept them.',
  багц: 'plan',
  сар: 'month',
  'Нэвтэрнэ үү.': 'Please log in.',
  'Дуусах огноо': 'Expiry date',
  'Үлдсэн хугацаа': 'Time remaining',
  өдөр: 'days',
  'өдөр хэтэрсэн': 'days overdue',
  'Идэвхтэй багц алга': 'No active plan',
  'Дахивар тушаах, хог ачуулах үйлчилгээг ашиглахын тулд сарын багц аваарай.':
    'Get a monthly plan to sell recyclables and use waste pickup.',
  'Багц авах': 'Get a plan',
  'Таны захиалга идэвхгүй болсон тул шинэ үйлдэл хийх боломжгүй. Доорхоос сунгана уу.':
    "Your subscription is inactive, so new actions aren't available. Renew below.",
  'Автоматаар сунгах': 'Auto-renew',
  'Идэвхтэй захиалга алга': 'No active subscription',
  'Платформыг ашиглахын тулд багц сонгоно уу.': 'Choose a plan to use the platform.',
  'Төлбөрийн түүх алга.': 'No payment history.',
  'Хугацаа дуусахын өмнө нэхэмжлэх автоматаар үүснэ':
    'An invoice is created automatically before your plan runs out',
  'Хугацаа дуусахаас': 'An invoice is created',
  'хоногийн өмнө нэхэмжлэх үүснэ': 'days before your plan ends',
  Батлагдсан: 'Approved',
  Хүлээгдэж: 'Pending',
  'Баталгаажуулалтын төлөв': 'Verification status',
  'Илгээсэн баримтууд': 'Submitted documents',
  'Одоогоор ачаалсан баримт алга.': 'No documents uploaded yet.',
  'Баталгаажуулалт шаардлагагүй': 'Verification not required',
  'KYC баталгаажуулалт зөвхөн байгууллага, дахивар нөөцийн цэгт хэрэгтэй.':
    'KYC verification is only required for organizations and recycling collection centers.',
  'Баримтаа дахин илгээх': 'Resubmit documents',
  'Төлбөр хүлээгдэж байна': 'Payment pending',
  'Сунгах шаардлагатай': 'Renewal needed',
  'Улсын бүртгэлийн гэрчилгээ': 'State registration certificate',
  'Эрх олгосон баримт': 'Authorization document',
  'Байгаль орчны зөвшөөрөл': 'Environmental permit',
  'Иргэний үнэмлэх': 'National ID',
  'Бусад баримт': 'Other document',
  Илгээгээгүй: 'Not submitted',
  'Та одоогоор баримт бичгээ илгээгээгүй байна.': "You haven't submitted your documents yet.",
  'Таны баримтыг хянаж байна. 1–2 ажлын өдөрт хариу мэдэгдэнэ.':
    "Your documents are under review. You'll hear back within 1–2 business days.",
  'Таны бүртгэл баталгаажсан. Нэмэлт арга хэмжээ шаардлагагүй.':
    'Your account is verified. No further action needed.',
  'Таны бүртгэл түр татгалзсан. Шалтгааныг уншиж, баримтаа дахин илгээнэ үү.':
    'Your application was rejected. Read the reason and resubmit your documents.',
  'Бүртгэлийн баталгаажуулалтын төлөв болон илгээсэн баримтуудаа эндээс хянана.':
    'Track your verification status and submitted documents here.',
  'Захиалга идэвхгүй': 'Subscription inactive',
  'Багц дууссан тул шинэ үйлдэл хийх боломжгүй. Хэтэвч, түүх зэрэг мэдээлэл хэвээр харагдана. Үргэлжлүүлэхийн тулд багцаа сунгана уу.':
    "Your plan has ended, so you can't start new actions. Your wallet, history and other details stay visible. Renew your plan to continue.",
  'Багц сунгах': 'Renew plan',
  'Сарын багц': 'Monthly plan',
  'Энэ үйлчилгээг ашиглахын тулд сарын багц аваарай.': 'Get a monthly plan to use this service.',
  '(QPay, карт)-ээр баталгаажна. Багц идэвхжсэн даруйд үйлчилгээ нээгдэнэ.':
    "(QPay, card) is confirmed. Your plan unlocks the service the moment it's active.",
  'Багц идэвхжүүлэх': 'Activate a plan',
  'Энэ үйлдлийг хийхийн тулд багц идэвхжүүлнэ үү. Аппын бусад хэсэг хэвийн нээлттэй хэвээр байна.':
    'This action needs an active plan. The rest of the app stays open as normal.',
};
