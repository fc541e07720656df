/*
 * Puts videos into the store and sets the introductions for the home screens. One clip, read from
 * disk when the module loads, serves for the uploads made here: the function clip saves it under a
 * given id and hands back an address, which the video records, the intro settings and the course
 * lessons use. Loading fails if clip.mp4 is not beside this module.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { settings } from '@/settings';

import { config } from '../engine/config';
import { putFile } from '../engine/files';
import { changeSettings } from '../engine/settings';
import { videos } from '../functions/staff/videos';
import { picture } from './pictures';

/** Four seconds of a sun crossing the hills. */
const CLIP = new Uint8Array(readFileSync(join(__dirname, 'clip.mp4')));

/** Stores the clip as an upload to the media service and returns its address. */
export function clip(publicId: string): string {
  // Key and address are built from the same publicId; only the address carries the .mp4 ending.
  putFile(`media/${publicId}`, { contentType: 'video/mp4', body: CLIP });
  return `${config.origin}/velmora-dev/video/upload/v1/${publicId}.mp4`;
}

function uploaded(videoId: string) {
  const publicId = `videos/${videoId}/clip`;
  // Because clip is called here, spreading the result into a record also stores the file that the
  // record points to.
  return { source: 'cloudinary', publicId, url: clip(publicId), mime: 'video/mp4' } as const;
}

export function seedMedia(): void {
  videos.set('sorting', {
    title: 'Дахивраа хэрхэн ангилах вэ',
    description: 'Хуванцар, цаас, шил, металлаа гэртээ ялгаж, цэвэрлэж хадгалах энгийн арга.',
    ...uploaded('sorting'),
    order: 10,
    published: true,
  });
  videos.set('ordering', {
    title: 'Хэрхэн захиалга өгөх вэ',
    description: 'Материал, өдөр, цагаа сонгоод хүсэлтээ илгээнэ.',
    ...uploaded('ordering'),
    order: 20,
    published: true,
  });
  // A linked video: it has just a url on the short-link host, with no file stored and none of the
  // other fields that uploaded adds.
  videos.set('settling', {
    title: 'QR уншуулж мөнгөө авах нь',
    url: `https://${settings.videoShortLinkHost}/velmora-qr1`,
    order: 30,
    published: true,
  });
  videos.set('draft', {
    title: 'Шинэ хувилбарын тойм',
    ...uploaded('draft'),
    order: 40,
    published: false,
  });

  // The label is typed by hand to fit the four-second clip, so replacing clip.mp4 means changing
  // it too.
  const introVideo = (audience: string, title: string) =>
    ({ kind: 'video', url: clip(`intro/${audience}/clip`), title, durationLabel: '0:04' }) as const;

  changeSettings({
    // Otherwise the clip would start playing on every visit to a home screen.
    introAutoPlayEnabled: false,
    introMedia: {
      regular: introVideo('regular', 'Velmora гэж юу вэ?'),
      center: introVideo('center', 'Захиалга авахаас тооцоо хүртэл'),
      org: {
        kind: 'image',
        url: picture('intro-org', { emoji: '🏢', tone: 'blue' }),
        title: 'Ногоон оффис болох гурван алхам',
      },
      soh: {
        kind: 'image',
        url: picture('intro-soh', { emoji: '🏘️' }),
        title: 'Орц бүрд ангилах сав',
      },
    },
  });
}
