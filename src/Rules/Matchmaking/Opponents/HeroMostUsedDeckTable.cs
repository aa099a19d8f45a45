namespace MatchMaking;

public class HeroMostUsedDeckTable
{
    /// <returns>A new list; the default deck if the hero has no statistics at this level.</returns>
    public List<int> GetMostUsedDeckByHeroId(int heroId, int arenaLv) => SO_HeroDeckExcelManager.Instance.GetDeck(heroId, arenaLv);
}
