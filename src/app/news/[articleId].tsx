export { NewsArticlePage as default } from '@/features/news/article/news-article-page';
