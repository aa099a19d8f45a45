using Engine;

namespace ZarnGame.Client;

/// <summary>The mini-map of the party ladder.</summary>
public class MultiplayerMiniMap : MainPanelMiniMap
{
    [Part] private RectTransform ratingPlate = null!;

    /// <summary>The level after the one shown; at the top, the top level.</summary>
    public ArenaExcelEntity nextArenaExcel => arenaType.RowOf(Math.Min(lastLv + 1, ArenaExcelManager.Instance.GetMaxLv(arenaType)));

    protected override FinalRewardType TrophyType => FinalRewardType.PartyNightTrophy;

    protected override EArenaType arenaType => EArenaType.FFA;

    public void OnClick_Rating() => ratingPlate.Explain(Localizer.GetLocalization("UIResourceBar", "PartyTrophyDesc"));
}
