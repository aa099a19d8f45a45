using Engine;

namespace ZarnGame.Client;

/// <summary>The wonders that the player's arena on the ladder allows; a click on one changes its look.</summary>
public class MM_WonderSlide : MM_SingleSlideBase
{
    [Part] private WonderSkinSelector wonderPrefab = null!;
    [NotCopied] public EArenaType ladder = EArenaType.Standard;
    [NotCopied] private readonly List<WonderSkinSelector> instantiatedWonder = [];

    public override void Refresh()
    {
        var arena = ladder.RowOf(ladder.PlayerLevel());
        var wonders = WonderActionGetter.Instance.getAllowWonderType(arena).ConvertAll(static type => WonderExcelManager.Instance.GetDataByID($"{type}")!);
        Object.Active = wonders.Count > 0;
        instantiatedWonder.Fill(wonderPrefab, wonders, static (entry, wonder) => entry.SetData(wonder));
    }
}
