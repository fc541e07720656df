/**
 * Gives the English for sign-up, sign-in, password reset, device unlock and agreement acceptance.
 * Some values are tails joined to another text: "Face ID" plus " sign-in?" reads "Face ID
 * sign-in?", and without the leading space the words would run together, since the Mongolian
 * suffix attaches by a hyphen instead. "was sent a 6-digit code." likewise needs the address
 * before it. The 6 digits, 10 minutes and 7 days are fixed in the wording, so a changed limit
 * means editing key and value. The agreement entries repeat those in MEMBERSHIP and must keep the
 * same English.
 */
export const SIGN_IN = {
  Харуулах: 'Show',
  Нуух: 'Hide',
  'Хувь хүн': 'Individual',
  Байгууллага: 'Organization',
  Бүртгүүлэх: 'Sign up',
  'Бүртгэл үүсгэх': 'Create account',
  'И-мэйл': 'Email',
  'Нууц үг': 'Password',
  'Жишээ: СӨХ-128': 'e.g. СӨХ-128',
  'Жишээ: Ногоон нөөц ХХК': 'e.g. Ногоон нөөц ХХК',
  'name@example.mn эсвэл bat.bold': 'name@example.mn or bat.bold',
  'Дор хаяж 8 тэмдэгт': 'At least 8 characters',
  'Таны нэр': 'Your name',
  'Байгууллагын төрөл': 'Organization type',
  'Түр хугацаагаар хаалттай': 'Temporarily closed',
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
  'Аппад нэвтрэх': 'Sign in to the app',
  'Нэвтрэхийн тулд баталгаажуулна уу.': "Confirm it's you to sign in.",
  'Өөр бүртгэлээр нэвтрэх': 'Sign in with another account',
  '-аар нэвтрэх үү?': ' sign-in?',
  'Дараагийн удаа и-мэйл, нууц үгээ бичихгүйгээр шууд нэвтэрнэ. Нууц үгийг тань зөвхөн энэ төхөөрөмжийн хамгаалагдсан санд хадгална.':
    "Next time you'll sign in without typing your email and password. Your password is kept only in this device's secure storage.",
  'Тийм, асаая': 'Yes, turn it on',
  'Одоохондоо болих': 'Not now',
  'Нууц үг буруу байна.': 'Incorrect password.',
  'Нууц үгийг тань зөвхөн энэ төхөөрөмжийн хамгаалагдсан санд хадгална.':
    "Your password is kept only in this device's secure storage.",
  '-аар нэвтрэх': ' sign-in',
  'Асаалттай. И-мэйл, нууц үг бичихгүйгээр нэвтэрнэ.':
    'On. You sign in without typing your email and password.',
  'Асаахын тулд нууц үгээ баталгаажуулна уу. Нууц үгийг тань зөвхөн энэ төхөөрөмжийн хамгаалагдсан санд хадгална.':
    "Confirm your password to turn it on. Your password is kept only in this device's secure storage.",
  Асаалаа: 'Turned on',
  Унтраалаа: 'Turned off',
  'Баталгаажуулах код илгээлээ': 'Verification code sent',
  'хаягт 6 оронтой код илгээв.': 'was sent a 6-digit code.',
  'Баталгаажуулах код': 'Verification code',
  Буцах: 'Back',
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
  'ТАНЫ СОНГОСОН БҮРТГЭЛ': 'THE ACCOUNT YOU CHOSE',
  'МЭДЭЭЛЭЛ БА ТУСЛАМЖ': 'INFORMATION & HELP',
  'Бид хэн бэ, юу хийдэг вэ': 'Who we are and what we do',
  'Хэрхэн ашиглах вэ? Холбоо барих': 'How to use the app · Contact us',
  'Аппын товч танилцуулга — 1 минут': 'A quick tour of the app — 1 minute',
  'Таны мэдээллийг хэрхэн хамгаалдаг вэ': 'How we protect your information',
  'Систем түр хугацаагаар иргэдийн нэвтрэх эрхийг хязгаарласан байна. Түр хүлээгээд дахин оролдоно уу.':
    'The system has temporarily restricted citizen login access. Please try again later.',
  'Иргэний нэвтрэлт, бүртгэл түр хаах': 'Temporarily close citizen login & registration',
  'Идэвхтэй үед иргэн (энгийн) хэрэглэгч нэвтрэх, бүртгүүлэх боломжгүй болно. Байгууллага, цэг хэвээр үлдэнэ.':
    "When on, citizen (regular) users can't log in or register. Organizations and centers are unaffected.",
  'Холбоо барих': 'Contact',
  'Хамтын ажиллагааны гэрээ': 'Cooperation agreement',
  'Гэрээний нөхцөлийг зөвшөөрнө үү.': 'Please accept the terms of the agreement.',
  'Гэрээний нөхцөлтэй танилцаж, зөвшөөрч байна':
    'I have read and accept the terms of the agreement',
  'Гарын үсэг': 'Signature',
  'Зөвшөөрч баталгаажуулах': 'Accept and confirm',
  Гэрээ: 'Agreement',
  'Үйлчилгээний нөхцөл': 'Terms of service',
  'Гэрээ байгуулсан': 'Agreement signed',
  Хувилбар: 'Version',
  'Гэрээ байгуулаагүй байна': 'No agreement signed',
  'Захиалга үүсгэх, хүлээн авахын тулд хамтын ажиллагааны гэрээтэй танилцаж, зөвшөөрснөө баталгаажуулна уу.':
    'To create and receive orders, please review the cooperation agreement and accept it.',
  'Гэрээ байгуулах': 'Sign agreement',
  'Үргэлжлүүлэхийн тулд гэрээний нөхцөлтэй танилцаж, зөвшөөрснөө баталгаажуулна уу.':
    'To continue, please review the terms of the agreement and accept them.',
  'И-мэйл хаяг буруу байна.': 'Invalid email address.',
  'Төрлөө сонгоно уу': 'Choose a type',
  'Дахин харуулахгүй': "Don't show again",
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
  'Нэвтрэхэд алдаа гарлаа. Дахин оролдоно уу.': 'Sign-in failed. Please try again.',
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
  'Vel — mora': 'Vel — mora',
};
