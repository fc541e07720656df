export { IntroCarousel as default } from '@/features/public/intro/intro-carousel';
