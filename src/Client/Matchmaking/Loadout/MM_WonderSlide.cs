using Engine;

namespace ZarnGame.Client;

/// <summary>The wonders that can be built in the battle; a click on one changes its look.</summary>
public class MM_WonderSlide : MM_SingleSlideBase
{
    [Part] private WonderSkinSelector wonderPrefab = null!;
    [NotCopied] private readonly List<WonderSkinSelector> instantiatedWonder = [];
    [NotCopied] private List<WonderExcelEntity> wonders = [];

    /// <param name="boards">The battle's board is one of these.</param>
    public void SetBoards(List<int> boards, EArenaType ladder)
    {
        var battles = boards.Select(board => new BattleSetting { overrideMapID = board, arenaType = ladder });
        wonders = [.. battles.SelectMany(static battle => WonderActionGetter.Instance.getAllowWonderType(battle.Arena)).Distinct().Order()
            .Select(static type => WonderExcelManager.Instance.GetDataByID($"{type}")!)];
    }

    public override void Refresh()
    {
        Object.Active = wonders.Count > 0;
        instantiatedWonder.Fill(wonderPrefab, wonders, static (entry, wonder) => entry.SetData(wonder));
    }
}
