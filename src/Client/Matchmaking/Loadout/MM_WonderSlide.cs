using Engine;

namespace ZarnGame.Client;

/// <summary>The wonders that the player's arena allows; a click on one changes its look.</summary>
public class MM_WonderSlide : MM_SingleSlideBase
{
    [Part] private WonderSkinSelector wonderPrefab = null!;
    [NotCopied] private readonly List<WonderSkinSelector> instantiatedWonder = [];

    public override void Refresh()
    {
        var level = Player.playerDBEntity!.ArenaLV;
        var wonders = WonderSkinExcelManager.Instance.GetAllWonderType()
            .Where(type => ArenaExcelManager.Instance.GetWonderUnlockLevel(type, EArenaType.Standard) <= level)
            .Select(static type => WonderExcelManager.Instance.GetDataByID($"{type}")).OfType<WonderExcelEntity>().ToList();
        Object.Active = wonders.Count > 0;
        instantiatedWonder.Fill(wonderPrefab, wonders, static (entry, wonder) => entry.SetData(wonder));
    }
}
