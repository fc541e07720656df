/** The titles of the intro and welcome slides. */
export const SLIDES = {
  'Иргэн — дахивраа орлого болго': 'Citizens — turn recyclables into income',
  'Байгууллага — ачилтаа захиалаарай': 'Organizations — order your pickups',
  'Бүртгүүлээд эхлээрэй': 'Sign up and get started',
  'Дахивраа орлого болго': 'Turn your recyclables into income',
  'Ойролцоох дахивар нөөцийн цэгүүдийг газрын зураг дээр хар': 'See nearby points on the map',
  'Хог ачуулах / дахивар тушаах хүсэлт гарга': 'Request a waste pickup or a recyclables hand-in',
  'Оноо цуглуулж урамшуул': 'Earn points and rewards',
};
