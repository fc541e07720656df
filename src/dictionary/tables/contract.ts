/**
 * Gives the English for the Mongolian texts around downloading a contract as a PDF, getting it by
 * email, and the errors either route can end in. The whole Mongolian sentence is the key, so a
 * change to even its full stop or its "…" makes it a different key. "Contract sent to:" ends in a
 * colon because the recipient is meant to follow it. Each pair here also stands in MEMBERSHIP or
 * SERVER_MESSAGES with the same English, so new wording has to be carried to both places to keep
 * them equal.
 */
export const CONTRACT = {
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
  'Та хараахан гэрээ байгуулаагүй байна.': 'You have not signed a contract yet.',
  'Гэрээ олдсонгүй.': 'Contract not found.',
  'Бүртгэл олдсонгүй.': 'Account not found.',
  'Бүртгэл дээр и-мэйл хаяг алга. Профайлаасаа и-мэйлээ нэмнэ үү.':
    'There is no email address on your account. Add your email from your profile.',
  'И-мэйл илгээх тохиргоо хараахан хийгдээгүй байна.': 'Email sending has not been configured yet.',
  'И-мэйл илгээхэд алдаа гарлаа. Дахин оролдоно уу.':
    'Something went wrong while sending the email. Please try again.',
  'Хамтын ажиллагааны гэрээнд гарын үсэг зурна уу. Одоохондоо ажиллахад хориг тавиагүй.':
    'Please sign the cooperation contract. Nothing is blocked for now.',
};
