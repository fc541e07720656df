export { VideosAdmin as default } from '@/admin/content/videos/videos-admin';
