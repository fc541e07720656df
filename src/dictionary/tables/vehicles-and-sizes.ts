export const VEHICLES_AND_SIZES = {
  'Марк, загвар (заавал биш)': 'Make and model (optional)',
  'Жишээ: Porter II': 'Example: Porter II',
  'Үйлдвэрлэсэн он (заавал биш)': 'Year of manufacture (optional)',
  'Жишээ: 2015': 'Example: 2015',
  'Үйлдвэрлэсэн он буруу байна.': 'That year of manufacture is not valid.',
  он: '',
  'Хариуцсан хүмүүс': 'People responsible',
  'Замд асуудал гарвал хэн рүү залгахыг энд бүртгэнэ. Бүгд заавал биш.':
    'Record who to call if something goes wrong on the road. All optional.',
  Эзэмшигч: 'Owner',
  'Эзэмшигчийн нэр': "Owner's name",
  'Эзэмшигчийн утас': "Owner's phone",
  'Машин өөр хүн эсвэл байгууллагынх бол энд бичнэ.':
    'Fill this in if the vehicle belongs to someone else or to a company.',
  Жолооч: 'Driver',
  'Жолоочийн нэр': "Driver's name",
  'Жолоочийн утас': "Driver's phone",
  'Ээлжийн жолоочтой': 'Has a shift driver',
  'Машиныг ээлжээр солигдож жолооддог бол чагтална уу.':
    'Tick this if drivers take turns on this vehicle.',
  'Ээлжийн жолооч': 'Shift driver',
  'Ээлжийн жолоочийн нэр': "Shift driver's name",
  'Ээлжийн жолоочийн утас': "Shift driver's phone",
  Ээлжийн: 'Shift',
  'Утас — 8 орон': 'Phone — 8 digits',
  'Дахивар цуглуулах тээврийн хэрэгслээ бүртгээрэй. Маршрут төлөвлөхөд ашиглагдана. Жолооч, эзэмшигчийн утсыг бичвэл замд асуудал гарахад шууд залгаж болно.':
    "Register the vehicles you collect with. They are used to plan routes. Add the driver's and owner's phones to call them at once if something goes wrong on the road.",
  '8 оронтой байх ёстой.': 'must be 8 digits.',
  'Платформын өнөөдрийн үнэ. Зарим материал хэмжээгээрээ өөр үнэтэй — тэдгээрийг дарж үзнэ үү.':
    "Today's platform prices. Some materials are priced by size — tap those to see the sizes.",
  хэмжээтэй: 'sizes',
  'Дараах материалууд ИЖИЛ дүрстэй байна — тус бүрд нь өөр дүрс сонгоно уу:':
    'These materials share the SAME icon — please give each one its own:',
  'Хэмжээ бүрийн үнэ харах': 'See the price for each size',
  'Аль хэмжээгээр авч байна вэ?': 'Which size are you taking?',
  'Хэмжээ бүрд өөр үнэ өгч болно. Хоосон үлдээвэл дээрх үндсэн үнээр тооцогдоно.':
    'You can set a different price for each size. Leave it empty and the base price above is used.',
  'Эдгээр нь платформын жишиг үнэ. Цэг тухайн хэмжээнд өөрийн үнэ тогтоосон бол тушаахад тэр үнээр тооцогдоно.':
    "These are the platform's reference prices. If the recycling point has set its own price for a size, that price is used when you hand it in.",
};
