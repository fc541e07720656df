/*
 * Defines the slides of the intro and of the welcome screen, and the colours that go with them.
 * The intro set is chosen once, when the module loads: screenshots if any are listed, the icon
 * slides otherwise. The pager, the bars and the art take the same slide shape and read its colours
 * through `slideAccent`.
 */
import type { ImageRequireSource } from 'react-native';

import {
  IconArrowRight,
  IconGift,
  IconMapPin,
  IconQr,
  IconRecycle,
  IconTruck,
  IconWallet,
  type IconComponent,
} from '@/design-system';
import { TONES } from '@/design-system/theme';
import { INTRO_BODIES, WELCOME_BODIES } from '@/dictionary/slides';

/**
 * The accent type is derived from this list, and screenshot slides take their colours from it in
 * this order.
 */
const ACCENTS = ['brand', 'coral', 'blue', 'green'] as const;

type IntroAccent = (typeof ACCENTS)[number];

/** One page of the pager. Its art is the first it has of `shot`, `image` and `icon`. */
export interface IntroSlide {
  /** A screenshot, shown in a phone-shaped frame. */
  shot?: ImageRequireSource;
  image?: ImageRequireSource;
  icon?: IconComponent;
  accent?: IntroAccent;
  title: string;
  body: string;
}

/**
 * A slide without an accent falls back to `brand`, so the sets below may leave it out.
 */
export const slideAccent = ({ accent = 'brand' }: IntroSlide) => TONES[accent];

/**
 * Screenshots listed here replace the icon slides, each taking the text of the slide at its index.
 */
const INTRO_SCREEN_IMAGES: ImageRequireSource[] = [];
/**
 * Matched to the screenshots by index. A missing entry or field falls back to the default title or
 * an empty body.
 */
const INTRO_SCREEN_COPY: { title?: string; body?: string }[] = [];

/**
 * The accents repeat after four: index 5 gives 5 % 4 = 1, which is `coral`.
 */
const SCREENSHOT_SLIDES = INTRO_SCREEN_IMAGES.map((shot, index): IntroSlide => ({
  shot,
  accent: ACCENTS[index % ACCENTS.length],
  title: INTRO_SCREEN_COPY[index]?.title ?? 'Velmora',
  body: INTRO_SCREEN_COPY[index]?.body ?? '',
}));

const ICON_SLIDES: IntroSlide[] = [
  { icon: IconRecycle, title: 'Vel — mora', body: INTRO_BODIES.platform.mn },
  {
    icon: IconWallet,
    accent: 'coral',
    title: 'Иргэн — дахивраа орлого болго',
    body: INTRO_BODIES.household.mn,
  },
  {
    icon: IconTruck,
    accent: 'blue',
    title: 'Байгууллага — ачилтаа захиалаарай',
    body: INTRO_BODIES.organisation.mn,
  },
  {
    icon: IconQr,
    accent: 'green',
    title: 'Дахивар нөөцийн цэг — худалдан авалтаа удирд',
    body: INTRO_BODIES.center.mn,
  },
  { icon: IconArrowRight, title: 'Бүртгүүлээд эхлээрэй', body: INTRO_BODIES.start.mn },
];

/**
 * One listed screenshot is enough to replace all five icon slides; the two sets are never mixed.
 */
export const INTRO_SLIDES = SCREENSHOT_SLIDES.length > 0 ? SCREENSHOT_SLIDES : ICON_SLIDES;

/**
 * The accent is written after the spread, so `coral` would win over one set on a slide.
 */
export const WELCOME_SLIDES = [
  { icon: IconWallet, title: 'Дахивраа орлого болго', body: WELCOME_BODIES.income.mn },
  {
    icon: IconMapPin,
    title: 'Ойролцоох дахивар нөөцийн цэгүүдийг газрын зураг дээр хар',
    body: WELCOME_BODIES.map.mn,
  },
  {
    icon: IconTruck,
    title: 'Хог ачуулах / дахивар тушаах хүсэлт гарга',
    body: WELCOME_BODIES.requests.mn,
  },
  { icon: IconGift, title: 'Оноо цуглуулж урамшуул', body: WELCOME_BODIES.points.mn },
].map((slide): IntroSlide => ({ ...slide, accent: 'coral' }));
