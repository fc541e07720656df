export { NewsAdmin as default } from '@/admin/content/news/news-admin';
