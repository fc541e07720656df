export { BannerAdmin as default } from '@/admin/content/banner/banner-admin';
