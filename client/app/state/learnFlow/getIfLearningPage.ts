const learningPages = new Set(['LessonPage', 'RepetitionWithTasksPage', 'RepetitionWithCardsPage']);

export function getIfLearningPage(page: string): boolean {
  return learningPages.has(page);
}
