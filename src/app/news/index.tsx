export { NewsScreen as default } from '@/features/news/list/news-screen';
