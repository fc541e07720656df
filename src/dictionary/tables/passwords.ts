/**
 * Gives the English for the password rules and the message for each one broken. The limits work
 * together: "abcde12" has the 5 letters and 2 numbers but only 7 characters, so it needs one more,
 * while "abcdefg1" is long enough and lacks a number. The figures are written into both key and
 * value, so a changed limit means editing both sides here as well as the check itself.
 */
export const PASSWORDS = {
  'Дор хаяж 8 тэмдэгт: 5 үсэг, 2 тоо. Тусгай тэмдэг (!, #, @) нэмбэл илүү аюулгүй.':
    'At least 8 characters: 5 letters and 2 numbers. Adding a special character (!, #, @) makes it safer.',
  'Нууц үг дор хаяж 8 тэмдэгт байх ёстой.': 'The password must be at least 8 characters.',
  'Нууц үгэнд дор хаяж 5 үсэг байх ёстой.': 'The password must contain at least 5 letters.',
  'Нууц үгэнд дор хаяж 2 тоо байх ёстой.': 'The password must contain at least 2 numbers.',
  'Латин үсгээр бичнэ үү (кирилл үсэг тохирохгүй).':
    'Please type in Latin letters (Cyrillic will not work here).',
  'Нэр, и-мэйл хоёуланг нь оруулна уу.': 'Please enter both the name and the email.',
};
