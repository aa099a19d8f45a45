namespace ZarnGame;

/// <summary>The mini-map of the party ladder.</summary>
public class MultiplayerMiniMap : MainPanelMiniMap
{
    /// <summary>The level after the one shown; at the top, the top level.</summary>
    public ArenaExcelEntity nextArenaExcel => arenaType.RowOf(Math.Min(lastLv + 1, ArenaExcelManager.Instance.GetMaxLv(arenaType)));

    protected override FinalRewardType TrophyType => FinalRewardType.PartyNightTrophy;

    protected override EArenaType arenaType => EArenaType.FFA;
}
