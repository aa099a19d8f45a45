namespace ZarnGame;

public static class KnockoutCards
{
    /// <summary>The level at which an owned card fights in the tournament.</summary>
    public static int LevelOf(int cardId, int ownLevel)
    {
        var mode = EGameMode.KnockoutFairFight.GetExcel()!;
        var least = CardRarityExcelManager.Instance.GetDataByRarity(BaseCardExcelManager.Instance.GetRarityById(cardId))?.minLevel ?? 1;
        return Math.Clamp(Math.Max(ownLevel, least), mode.minLv, mode.maxLv);
    }
}
