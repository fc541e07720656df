/*
 * Builds a small course catalogue with lessons, then adds bookings and comments by seeded
 * accounts. Lessons are numbered from those already in the stored course, and bookings copy its
 * title and price, so a course must be set before either refers to it. A lesson's title and
 * description are kept in the course itself, while its video and handouts go to a separate
 * collection for that course.
 */
import type { Course } from '@/domain/courses/records';

import { ago, dayFromToday } from '../engine/clock';
import type { Stored } from '../engine/collection';
import { bookings, courseComments, courses, lessonSources } from '../functions/courses';
import { ACCOUNTS, type AccountHandle } from './accounts';
import { clip } from './media';
import { picture } from './pictures';

type Draft = Pick<Course, 'title' | 'category' | 'priceMnt'> & Partial<Stored<Course, 'courseId'>>;

/**
 * The fixed +08:00 offset makes the result independent of the machine's time zone: '14:30' is
 * 06:30 UTC on that day, and '00:00' falls on the previous day in UTC.
 */
const daysAhead = (days: number, time: string) => new Date(`${dayFromToday(days)}T${time}+08:00`);

function course(courseId: string, draft: Draft): void {
  // Counts what is stored before this course is added, so the first gets 10 and the second 20.
  const order = (courses.all().length + 1) * 10;
  const defaults = { order, published: true, confirmedCount: 0, imageUrls: [], lessons: [] };
  // The draft is spread last and wins over the defaults, which is how the course 'draft' ends up
  // unpublished.
  courses.set(courseId, { ...defaults, ...draft });
}

/** Adds a lesson with its video, and a handout if one is named. */
function lesson(courseId: string, title: string, description?: string, handout?: string): void {
  const { lessons } = courses.require(courseId);
  // The order starts at 0 and the id at 1: the first lesson is lesson-1 with order 0.
  const order = lessons.length;
  const id = `lesson-${order + 1}`;
  courses.update(courseId, { lessons: [...lessons, { id, title, description, order }] });

  const sheet = (name: string) => ({ id: 'sheet', name, url: picture(`${courseId}-${id}`) });
  // Stored under the same id as the lesson in the course, which ties the two halves together. A
  // lesson has at most one handout here, so the fixed id 'sheet' can't clash within it.
  lessonSources(courseId).set(id, {
    videoUrl: clip(`courses/${courseId}/lessons/${id}`),
    materials: handout ? [sheet(handout)] : [],
  });
}

function seedCatalogue(): void {
  course('home-sorting', {
    category: 'training',
    title: 'Гэртээ дахивар ангилах нь',
    description:
      'Юуг дахин боловсруулж болох, хэрхэн цэвэрлэж хадгалбал илүү үнэ хүрэхийг хоёр богино хичээлээр сурна.',
    priceMnt: 0,
    confirmedCount: 214,
    instructor: 'Д. Оюунаа',
    durationLabel: '40 минут',
    coverUrl: picture('course-home-sorting', { emoji: '♻️' }),
  });
  lesson('home-sorting', 'Хуванцрын тэмдэглэгээ', 'Савны ёроолын тоог унших.', 'Санамж хуудас');
  lesson('home-sorting', 'Цаас, шил, металл');

  course('compost', {
    category: 'training',
    title: 'Хүнсний үлдэгдлээр бордоо хийх дадлага',
    description: 'Орон сууцанд үнэргүй бордоо бэлтгэж сурна. Сав, эхлэлийн хольц үнэд багтсан.',
    priceMnt: 45_000,
    capacity: 20,
    confirmedCount: 12,
    instructor: 'Б. Ганзориг',
    durationLabel: '3 цаг',
    startsAt: daysAhead(12, '14:30'),
    location: 'Сүхбаатар дүүрэг, Ногоон төв',
    coverUrl: picture('course-compost', { emoji: '🌱', tone: 'amber' }),
    imageUrls: [picture('course-compost-bin', { emoji: '🪴' })],
  });
  lesson('compost', 'Саваа бэлдэх', 'Дадлагад ирэхээсээ өмнө үзээрэй.');

  course('river-day', {
    category: 'event',
    title: 'Туулын эргээ цэвэрлэх өдөр',
    description: 'Бээлий, уутыг бид бэлдэнэ. Гэр бүлээрээ ирээрэй.',
    priceMnt: 0,
    capacity: 80,
    confirmedCount: 57,
    startsAt: daysAhead(20, '00:00'),
    location: 'Зайсангийн гүүр',
    coverUrl: picture('course-river-day', { emoji: '🧤', tone: 'blue' }),
  });
  // Capacity and confirmed count are both 12, which gives a course with no places left.
  course('upcycling', {
    category: 'event',
    title: 'Хуучин жинсээр цүнх оёх урлан',
    priceMnt: 25_000,
    capacity: 12,
    confirmedCount: 12,
    instructor: 'С. Номин',
    startsAt: daysAhead(5, '11:00'),
    coverUrl: picture('course-upcycling', { emoji: '👜', tone: 'violet' }),
  });
  course('advice', {
    category: 'consultant',
    title: 'Хог хаягдлаа бууруулах ганцаарчилсан зөвлөгөө',
    priceMnt: 2000,
    instructor: 'Э. Мөнхжин',
    durationLabel: '20 минут',
    coverUrl: picture('course-advice', { emoji: '💡', tone: 'coral' }),
  });
  course('driver', {
    category: 'job',
    title: 'Дахивар тээврийн жолооч',
    description: 'B, C ангиллын үнэмлэхтэй бол бүртгүүлээд ярилцлагад ирээрэй.',
    priceMnt: 0,
    capacity: 1,
    location: 'Баянзүрх дүүрэг',
  });
  course('draft', { category: 'training', title: 'Цахим хаягдал', priceMnt: 0, published: false });
}

function booking(handle: AccountHandle, days: number, courseId: string, status: string): void {
  const { title, priceMnt } = courses.require(courseId);
  const createdAt = ago({ days });
  // The key joins account and course, so a second booking of the same course by the same account
  // would replace the first. Only a confirmed booking of a paid course gets paidAt: 'upcycling' at
  // 25,000 does, while the free 'river-day', the cancelled 'compost' and the pending 'advice' do
  // not. Nothing here adjusts the course's confirmedCount, which stays as typed in the catalogue.
  bookings.set(`${handle}-${courseId}`, {
    userUid: ACCOUNTS[handle].uid,
    courseId,
    courseTitle: title,
    status,
    paymentMethod: priceMnt > 0 ? 'byl' : 'free',
    pointsRedeemed: 0,
    amountMnt: priceMnt,
    createdAt,
    paidAt: priceMnt > 0 && status === 'confirmed' ? createdAt : undefined,
  });
}

function comment(handle: AccountHandle, days: number, courseId: string, text: string): void {
  courseComments(courseId).post(ACCOUNTS[handle].uid, text, ago({ days }));
}

export function seedCourses(): void {
  seedCatalogue();

  booking('household', 26, 'compost', 'cancelled');
  booking('household', 9, 'upcycling', 'confirmed');
  booking('household', 3, 'river-day', 'confirmed');
  booking('household2', 14, 'home-sorting', 'confirmed');
  booking('org', 6, 'compost', 'confirmed');
  booking('org', 1, 'advice', 'pending_payment');

  comment('household2', 12, 'home-sorting', 'Ойлгомжтой байна. Одоо хүүхдүүд маань ч ангилдаг.');
  comment('org', 4, 'home-sorting', 'Оршин суугчиддаа санал болголоо.');
  comment('household', 2, 'compost', 'Өвөл тагтан дээр хадгалж болох уу?');
}
