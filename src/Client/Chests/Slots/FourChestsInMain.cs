using Engine;

namespace ZarnGame;

/// <summary>The lobby's row of chest slots. It also opens a chest whose reveal is due or was interrupted, as soon as nothing else is on screen.</summary>
[NeedsRect]
public class FourChestsInMain : Component
{
    [Part] public List<ChestScript> fourChests = [];

    /// <summary>Chests that are in the records already, but whose slot stays empty until their arrival is animated.</summary>
    [NotCopied] private readonly HashSet<ChestDBEntity> arriving = [];
    [NotCopied] private ChestDBEntity? pending;

    /// <summary>Each record is tried once, so that a chest which the server refuses doesn't lock the player out of the lobby.</summary>
    [NotCopied] private ChestDBEntity? lastTried;

    private static PlayerData Player => ClientDataController.Instance.fromServerData.playerData;

    public void Refresh(bool isUseMasterKey)
    {
        var chests = Player.GetSlotChests().FindAll(chest => !arriving.Contains(chest));
        for (var i = 0; i < fourChests.Count; i++) fourChests[i].Init(chests.ElementAtOrDefault(i), isUseMasterKey);
        pending = Player.ChestBeingOpened;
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

    protected override void OnFrame()
    {
        if (pending is null || pending == lastTried || !ConnectionController.Instance.commandCanRunImmediately) return;
        if (OverlapUIManager.Instance.GetTopUIType() != typeof(MainPanel) || pending != Player.ChestBeingOpened) return;
        lastTried = pending;
        ConnectionController.Instance.SendOpenChestRequest(pending.Key);
    }
}
