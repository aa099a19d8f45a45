using Engine;

namespace ZarnGame.Client;

/// <summary>The wonders that the player's arena allows; a click on one changes its look.</summary>
public class MM_WonderSlide : MM_SingleSlideBase
{
    [Part] private WonderSkinSelector wonderPrefab = null!;
    [NotCopied] private readonly List<WonderSkinSelector> instantiatedWonder = [];

    public override void Refresh()
    {
        var arena = ArenaExcelManager.Instance.GetDataByLv(Player.playerDBEntity!.ArenaLV, EArenaType.Standard);
        var wonders = WonderActionGetter.Instance.getAllowWonderType(arena).ConvertAll(static type => WonderExcelManager.Instance.GetDataByID($"{type}")!);
        Object.Active = wonders.Count > 0;
        instantiatedWonder.Fill(wonderPrefab, wonders, static (entry, wonder) => entry.SetData(wonder));
    }
}
