using Engine;

namespace ZarnGame.Client;

/// <summary>The lobby's row of chest slots.</summary>
[NeedsRect]
public class FourChestsInMain : Component
{
    [Part] public List<ChestScript> fourChests = [];

    /// <summary>Chests that are in the records already, but whose slot stays empty until their arrival is animated.</summary>
    [NotCopied] private readonly HashSet<ChestDBEntity> arriving = [];

    public void Refresh(bool isUseMasterKey)
    {
        var chests = Player.GetSlotChests().FindAll(chest => !arriving.Contains(chest));
        for (var i = 0; i < fourChests.Count; i++) fourChests[i].Init(chests.ElementAtOrDefault(i), isUseMasterKey);
    }

    public void Expect(IEnumerable<ChestDBEntity> chests)
    {
        arriving.Clear();
        arriving.UnionWith(chests);
    }

    public void AddNewChest(ChestDBEntity tempChest)
    {
        arriving.Remove(tempChest);
        Refresh(isUseMasterKey: false);
        if (fourChests.Find(slot => slot.myChest == tempChest) is { } taken) taken.InitAndShowGetAnim(tempChest);
    }
}
