export const VIDEOS = {
  'Видео ачаалахад алдаа гарлаа': 'Something went wrong loading videos',
  'Видео алга': 'No videos yet',
  'Заавар видео удахгүй нэмэгдэнэ.': 'Tutorial videos coming soon.',
  ТАНИЛЦУУЛГА: 'INTRO',
};
