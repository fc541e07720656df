import { FIGURES, HISTORY, STORY } from '@/dictionary/operator/about';

/** The about page's story, as Mongolian source texts. */
export const ABOUT = {
  heroTitle: STORY.tagline.mn,
  heroSubtitle: STORY.subtitle.mn,
  introKicker: 'Бид хэн бэ',
  introTitle: 'Сургалт, нөлөөлөл, төслөөр ажилладаг.',
  introP1: STORY.introduction.mn,
  introP2: STORY.mission.mn,
  visionKicker: 'Алсын хараа',
  visionText: STORY.vision.mn,
  stats: [
    { value: FIGURES.founded, label: 'оноос хойш' },
    { value: FIGURES.provinces, label: 'аймагт' },
    { value: FIGURES.soums, label: 'сум, суурин' },
  ],
  timelineKicker: 'Бидний замнал',
  timelineTitle: STORY.historySpan.mn,
  timeline: HISTORY,
  missionTitle: 'Бидний зорилтууд',
  objectives: [
    'Хог хаягдлыг эх үүсвэр дээр нь зөв ангилан ялгах дадлыг төлөвшүүлэх.',
    'Дахин ашиглах, дахин боловсруулах үйл ажиллагааг дэмжих.',
    'Байгаль орчны боловсрол, олон нийтийн мэдлэгийг дээшлүүлэх.',
    'Иргэн, аж ахуйн нэгж, төрийн байгууллагуудын хамтын ажиллагааг өргөжүүлэх.',
    'Дугуй эдийн засгийн хөгжлийг дэмжих санаачилгыг хэрэгжүүлэх.',
  ],
  valuesTitle: 'Биднийг хөтлөх үнэт зүйлс',
  values: [
    {
      title: 'Байгаль орчноо хайрлах',
      body: 'Эх дэлхийгээ ирээдүй хойч үедээ цэвэр, эрүүл хэвээр өвлүүлнэ.',
    },
    {
      title: 'Ил тод, хариуцлагатай',
      body: 'Үйл ажиллагаа, санхүүгээ нээлттэй, шударгаар удирдана.',
    },
    { title: 'Хамтын ажиллагаа', body: 'Иргэн, байгууллага, төртэй хүчээ нэгтгэж үр дүнд хүрнэ.' },
    {
      title: 'Инноваци, бүтээлч шийдэл',
      body: 'Шинэлэг арга, технологиор асуудлыг бүтээлчээр шийднэ.',
    },
    { title: 'Тогтвортой хөгжил', body: 'Байгаль, нийгэм, эдийн засгийн тэнцвэрийг эрхэмлэнэ.' },
  ],
  teamTitle: 'Бидний баг',
  teamHint: 'Хөтөлбөрийг өдөр бүр урагшлуулж буй хүмүүс.',
  teamEmpty: 'Багийн мэдээлэл удахгүй нэмэгдэнэ.',
  slogan: STORY.slogan.mn,
};
