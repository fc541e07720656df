import type { Applicant } from '@/admin/operations/volunteers/records';
import {
  cleanApplication,
  isReachable,
  VOLUNTEER_INTERESTS,
  VOLUNTEER_MAX_LENGTH,
} from '@/domain/volunteers/application';
import type * as calls from '@/domain/volunteers/calls';

import { now } from '../engine/clock';
import { collection, type Stored } from '../engine/collection';
import type { Handlers } from '../engine/handlers';
import { sendMail } from '../engine/mail';
import { refuse } from '../engine/refusal';
import { readAddress } from './credentials';

export const applications = collection<Stored<Applicant, 'applicationId'>>('volunteerApplications');

const LIMITED_FIELDS = ['name', 'email', 'message'] as const;

export const volunteerFunctions: Handlers<typeof calls> = {
  submitVolunteerApplication(sent) {
    const application = cleanApplication(sent);
    const { interest } = application;
    if (!isReachable(application))
      refuse('invalid-argument', 'Нэр, 8 оронтой утасны дугаараа оруулна уу.');
    if (LIMITED_FIELDS.some((key) => (application[key] ?? '').length > VOLUNTEER_MAX_LENGTH[key])) {
      refuse('invalid-argument', 'Оруулсан мэдээлэл хэт урт байна.');
    }
    if (interest && !VOLUNTEER_INTERESTS.includes(interest))
      refuse('invalid-argument', 'Чиглэлээ сонгоно уу.');
    const email = application.email && readAddress(application.email);

    applications.add({ ...application, email, status: 'new', createdAt: now() });
    if (!email) return { emailed: false };

    sendMail({
      to: email,
      subject: 'Сайн дурын хүсэлтийг тань хүлээн авлаа',
      text: 'Бидэнтэй нэгдэх хүсэлт илгээсэнд баярлалаа. Манай баг тантай удахгүй утсаар холбогдоно.',
    });
    return { emailed: true };
  },
};
