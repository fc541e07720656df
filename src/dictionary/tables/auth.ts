/*
 * Holds the English for sign-up, sign-in, password reset and account changes, keyed by the
 * Mongolian text. Unlike a table of plain literals it depends on the app settings, because its
 * last entry is built from a configured value while the module loads. Whatever looks that entry up
 * must build its Mongolian text from the same value, or the keys will differ. The figures in the
 * texts, such as 8 characters, 5 letters, 2 numbers, a 10-minute code and a 7-day session, are
 * fixed wording that does not follow any setting, so a changed limit means editing both the key
 * and its English.
 */
import { settings } from '@/settings';

/**
 * Read once, when the module is first loaded, so the settings must already hold their value by
 * then, and a later change does not reach the table. The value is placed as it stands into a
 * Mongolian key and an English sentence that people read: with the value "X" the key contains
 * "цэгт X нэхэмжлэл" and the English says "creates a X invoice". A missing value would not throw
 * here; the template would simply write the word "undefined" into both.
 */
const provider = settings.paymentProviderHost;

/**
 * Most keys are literals, but the last is a template in square brackets, computed from the
 * provider value. TypeScript cannot know that name in advance, so it gives the object a string
 * index signature, and reading a mistyped key from AUTH directly then compiles and yields
 * undefined at run time. Spaces inside values matter too: " sign-in?" starts with one because its
 * Mongolian key is a suffix joined by a hyphen, so "Face ID" followed by it reads "Face ID
 * sign-in?". "Face ID" maps to itself, so a lookup finds an entry for it just as it does for the
 * fingerprint and passcode names.
 */
export const AUTH = {
  'Дахивар бол хаягдал биш': "Recyclables aren't waste",
  'ШИНЭЭР БҮРТГҮҮЛЭХ': 'CREATE A NEW ACCOUNT',
  'Дор хаяж 8 тэмдэгт: 5 үсэг, 2 тоо. Тусгай тэмдэг (!, #, @) нэмбэл илүү аюулгүй.':
    'At least 8 characters: 5 letters and 2 numbers. Adding a special character (!, #, @) makes it safer.',
  'Нууц үг дор хаяж 8 тэмдэгт байх ёстой.': 'The password must be at least 8 characters.',
  'Нууц үгэнд дор хаяж 5 үсэг байх ёстой.': 'The password must contain at least 5 letters.',
  'Нэрээ бичнэ үү.': 'Please enter your name.',
  'Шинэ нууц үг таарахгүй байна.': "New passwords don't match.",
  'Дахин нэвтэрч орно уу.': 'Please sign in again.',
  'Одоогийн нууц үг буруу байна.': 'Current password is incorrect.',
  'Шинэ нууц үг хэт сул байна.': 'New password is too weak.',
  с: 's',
  'Хэрхэн нэвтрэх вэ': 'How will you sign in',
  'Жишээ: Батын Болд': 'For example: Batyn Bold',
  'Жишээ: bat.bold': 'For example: bat.bold',
  'Нэвтрэх нэр латин жижиг үсгээр эхэлж, 3-20 тэмдэгт байна. Жишээ: bat.bold':
    'A username starts with a lowercase Latin letter and is 3–20 characters. For example: bat.bold',
  'Жишээ: 12': 'For example: 12',
  'Сургууль (заавал биш)': 'School (optional)',
  'Жишээ: 45-р сургууль': 'For example: School No. 45',
  'Анги (заавал биш)': 'Class (optional)',
  'Жишээ: 6а': 'For example: 6a',
  'Нэвтрэх нэрээр бүртгүүлбэл нууц үгээ мартахад өөрөө сэргээх боломжгүй. Багш эсвэл манай ажилтан шинэ нууц үг тавьж өгнө.':
    "If you sign up with a username you can't reset a forgotten password yourself. Your teacher or our staff will set a new one.",
  'Сургууль дээрээ дахивраа тушааж мөнгө авна': 'Hand in recyclables at school and get paid',
  'Нэр, насаа бичээд нэвтрэх нэр эсвэл и-мэйлээ сонгоно. Бүртгэл үүсмэгц өөрийн QR кодтой болно.':
    'Enter your name and age, then choose a username or e-mail. You get your own QR code as soon as your account is created.',
  'И-мэйл эсвэл нэвтрэх нэр': 'E-mail or username',
  'И-мэйл хэрэггүй': 'No e-mail needed',
  'Хаягтай бол': 'If you have one',
  'Энэ нэр эсвэл и-мэйл аль хэдийн бүртгэгдсэн байна.':
    'That username or e-mail is already registered.',
  'Энд И-МЭЙЛ хаягаа бичнэ үү. Нэвтрэх нэрээр бүртгүүлсэн бол профайл дээрээ и-мэйлээ нэмж баталгаажуулсан байх шаардлагатай; нэмээгүй бол багш эсвэл манай ажилтанд хандана уу.':
    "Enter your E-MAIL here. If you registered with a username, you must first add and confirm an e-mail on your profile; if you haven't, ask your teacher or our staff.",
  'И-мэйл хаяг эсвэл нэвтрэх нэр, нууц үгээ оруулна уу.':
    'Enter your e-mail or username and your password.',
  'Нэвтрэх нэрээр бүртгүүлсэн бол и-мэйлээр код авах боломжгүй. Багш эсвэл манай ажилтанд хандаж шинэ нууц үг авна уу.':
    "If you registered with a username there's no e-mail to send a code to. Ask your teacher or our staff for a new password.",
  'Бүртгэл үүсгэх': 'Create account',
  'Жишээ: СӨХ-128': 'e.g. СӨХ-128',
  'Жишээ: Ногоон нөөц ХХК': 'e.g. Ногоон нөөц ХХК',
  'name@example.mn эсвэл bat.bold': 'name@example.mn or bat.bold',
  'Таны нэр': 'Your name',
  'Байгууллагын төрөл': 'Organization type',
  'Систем түр хугацаагаар иргэдийн бүртгэлийг хязгаарласан байна. Түр хүлээгээд дахин оролдоно уу.':
    'Registration of individuals is temporarily restricted. Please wait a while and try again.',
  'Бүртгэл амжилттай үүслээ': 'Account created successfully',
  'Бүртгэлтэй юу?': 'Already have an account?',
  Нэвтрэх: 'Log in',
  'Бүртгүүлснээр та нууцлалын бодлогыг зөвшөөрнө.': 'By signing up you accept the privacy policy.',
  'Нууцлалын бодлого унших': 'Read the privacy policy',
  'Нууц үг мартсан уу?': 'Forgot your password?',
  'Нэвтэрч байна…': 'Logging in…',
  'Бүртгэлгүй юу?': "Don't have an account?",
  'Бүртгэлтэй и-мэйл, нууц үгээрээ нэвтэрнэ үү.':
    'Sign in with your registered e-mail and password.',
  'Хувь хүн, байгууллага, дахивар нөөцийн цэг, сурагч, бүртгэгч — бүгд энэ нэг хуудсаар нэвтэрнэ.':
    'Individuals, organisations, recyclables buying points, pupils and collectors — everyone signs in on this one page.',
  'Нэвтэрсэн 7 хоног дууссан тул дахин нэвтэрнэ үү. Мэдээлэл тань хэвээрээ байгаа.':
    'Your 7-day session has ended, so please sign in again. Nothing of yours has changed.',
  'Нэвтрэлт тань дууссан тул дахин нэвтэрнэ үү. И-мэйл эсвэл нууц үг солигдсон бол шинийг нь оруулна уу.':
    'Your session has ended, so please sign in again. If your email or password has changed, enter the new one.',
  'Аппад нэвтрэх': 'Sign in to the app',
  'Нэвтрэхийн тулд баталгаажуулна уу.': "Confirm it's you to sign in.",
  'Өөр бүртгэлээр нэвтрэх': 'Sign in with another account',
  '-аар нэвтрэх үү?': ' sign-in?',
  'Дараагийн удаа и-мэйл, нууц үгээ бичихгүйгээр шууд нэвтэрнэ. Нууц үгийг тань зөвхөн энэ төхөөрөмжийн хамгаалагдсан санд хадгална.':
    "Next time you'll sign in without typing your email and password. Your password is kept only in this device's secure storage.",
  'Тийм, асаая': 'Yes, turn it on',
  'Одоохондоо болих': 'Not now',
  'Баталгаажуулах код илгээлээ': 'Verification code sent',
  'хаягт 6 оронтой код илгээв.': 'was sent a 6-digit code.',
  'Дахин илгээх': 'Resend',
  'Кодыг дахин илгээх': 'Resend code',
  'Нууц үг сэргээх': 'Reset password',
  'Нууц үг шинэчлэх': 'Update password',
  'Код илгээх': 'Send code',
  'Нууц үгээ санасан уу?': 'Remember your password?',
  'Бүртгэлтэй и-мэйл хаягаа оруулна уу.':
    'Enter the e-mail address your account is registered with.',
  'Бид таны и-мэйл рүү 6 оронтой код илгээнэ. Код 10 минут хүчинтэй.':
    'We will send a 6-digit code to your e-mail. The code is valid for 10 minutes.',
  'И-мэйл рүү ирсэн кодоо оруулаад шинэ нууц үгээ тохируулна уу.':
    'Enter the code from your e-mail and set a new password.',
  'Шинэ нууц үгээ дахин бичих': 'Repeat the new password',
  'Яг дээрхтэй ижил': 'Exactly the same as above',
  'Хувь хүн, байгууллага, дахивар нөөцийн цэг — бүгд эндээс':
    'Individuals, organizations and centers — all sign in here',
  'Хуримтлуулсан лонх, цаас, төмрөө дахивар нөөцийн цэгт тушааж мөнгө аваарай.':
    'Drop the bottles, paper and scrap you have saved up at a nearby point and get paid for them.',
  'Иргэн, байгууллага, дахивар нөөцийн цэгийг холбосон нэгдсэн платформ':
    'One platform connecting citizens, organizations and recyclables collection points',
  'Өөртөө тохирохыг нь сонгоод бүртгэлээ үүсгэнэ үү.':
    'Choose the one that fits you and create your account.',
  'И-мэйл хаяг буруу байна.': 'Invalid email address.',
  'И-мэйл хаяг болон нууц үгээ оруулна уу.': 'Please enter your e-mail address and password.',
  'Байгууллагын нэрээ оруулна уу.': "Please enter your organization's name.",
  'Цэгийн нэрээ оруулна уу.': "Please enter your center's name.",
  '6 оронтой код оруулна уу.': 'Please enter the 6-digit code.',
  'Энэ и-мэйл хаягаар бүртгэл аль хэдийн үүссэн байна.':
    'An account with this e-mail already exists.',
  'Бүртгэл үүссэн ч нэвтрэхэд алдаа гарлаа. Дахин оролдоно уу.':
    'Your account was created, but signing in failed. Please try again.',
  'Бүртгэхэд алдаа гарлаа. Дахин оролдоно уу.': 'Sign-up failed. Please try again.',
  'И-мэйл хаягаа оруулна уу.': 'Please enter your email address.',
  '6 оронтой кодоо бүрэн оруулна уу.': 'Please enter the full 6-digit code.',
  'И-мэйл хаяг эсвэл нууц үг буруу байна.': 'Incorrect email or password.',
  'Энэ и-мэйл хаягаар бүртгэл олдсонгүй.': 'No account found for this email address.',
  'Хэт олон оролдлого. Хэсэг хүлээгээд дахин оролдоно уу.':
    'Too many attempts. Please wait a moment and try again.',
  'Хоёр нууц үг таарахгүй байна. Дахин шалгана уу.':
    'The two passwords do not match. Please check them again.',
  'И-мэйл хаяг': 'E-mail address',
  'Гэрийнхээ лонх, цаас, төмрийг тушааж мөнгө авна':
    'Hand in household bottles, paper and scrap for cash',
  'Компани, СӨХ, албан газрын дахиврыг борлуулна':
    "Sell recyclables of a company, homeowners' association or office",
  'Дахивар хүлээн авч, худалдан авдаг цэг ажиллуулна':
    'Run a point that takes in and buys recyclables',
  'И-мэйл, нууц үгээ оруулна уу. И-мэйлээр ирсэн кодоо баталгаажуулмагц бүртгэл шууд идэвхжнэ — бичиг баримт шаардахгүй.':
    'Enter your e-mail and a password. Your account is active as soon as you confirm the e-mailed code — no documents needed.',
  'Эхлээд байгууллагынхаа нэр, и-мэйл, нууц үгийг оруулна. Дараа нь хаяг ба бичиг баримтаа нэмэх алхамууд гарна.':
    "First enter your organization's name, e-mail and a password. The steps for your address and documents follow.",
  'Эхлээд дахивар нөөцийн цэгийнхээ нэр, и-мэйл, нууц үгийг оруулна. Дараа нь хаяг ба бичиг баримтаа нэмэх алхамууд гарна.':
    "First enter your buying point's name, e-mail and a password. The steps for your address and documents follow.",
  'Сууц өмчлөгчдийн холбоо': "Homeowners' association",
  'Аж ахуйн нэгж, байгууллага': 'Company or organization',
  'Хурууны хээ': 'Fingerprint',
  'Дэлгэцийн түгжээ': 'Device passcode',
  'Face ID': 'Face ID',
  'Энэ и-мэйл аль хэдийн ашиглагдсан байна.': 'This email is already in use.',
  'И-мэйл солих боломжгүй байна.': "Changing email isn't allowed.",
  'И-мэйл солиход алдаа гарлаа. Дахин оролдоно уу.': "Couldn't change the email. Please try again.",
  [`Цуцлахаас бусад шийдвэр цэгт ${provider} нэхэмжлэл үүсгэнэ. Иргэн цэг төлсний дараа л төлбөрөө авна.`]: `Any resolution other than voiding creates a ${provider} invoice for the center. The citizen is only paid once the center settles it.`,
};
