/** Messages that come from server functions. */
export const SERVER_MESSAGES = {
  'Та хараахан гэрээ байгуулаагүй байна.': 'You have not signed a contract yet.',
  'Бүртгэл олдсонгүй.': 'Account not found.',
  'Бүртгэл дээр и-мэйл хаяг алга. Профайлаасаа и-мэйлээ нэмнэ үү.':
    'There is no email address on your account. Add your email from your profile.',
  'Гэрээний нөхцөлийг зөвшөөрнө үү.': 'Please accept the terms of the agreement.',
};
