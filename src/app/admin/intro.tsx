export { IntroAdmin as default } from '@/admin/content/intro/intro-admin';
