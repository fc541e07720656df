export { AboutScreen as default } from '@/features/public/about/about-screen';
