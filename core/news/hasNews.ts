/** Whether there is anything new since a version. The news themselves are only fetched for the answer. */
export async function hasNewsSince(version: string | null): Promise<boolean> {
  if (!version) return false
  const { checkNews, newsCards } = await import('./newsCards')
  return checkNews(version, newsCards()?.allCards)
}
