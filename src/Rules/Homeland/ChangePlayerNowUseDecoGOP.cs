using static ZarnGame.GameOPResultCode;

namespace ZarnGame;

/// <summary>Applies the edits of one visit to the editor, all or none, to the layout that the first of them names.</summary>
public class ChangePlayerNowUseDecoGOP(List<Homeland_EditDataItem>? editData) : GameOPBase
{
    /// <summary>A layout travels to other players, so its size is limited.</summary>
    public const int MostPlacements = 3000;

    /// <summary>Beyond this, the list of all placements is rebuilt: it is saved and copied with the whole account.</summary>
    private const int MostRecordsInUse = 300;

    private readonly Dictionary<(int, int), PlayerUsingDecoDBEntity> floors = [];

    /// <summary>By the keys that edits name. Nothing keeps a client from using one twice.</summary>
    private readonly Dictionary<int, Queue<PlayerUsingDecoDBEntity>> placed = [];
    private readonly HashSet<PlayerUsingDecoDBEntity> deleted = [];
    private List<PlayerUsingDecoDBEntity> working = [];

    private int DeckIndex => editData![0].decoDeckIndex;

    public override GameOPResultCode check(PlayerData playerData)
    {
        if (editData is not { Count: > 0 }) return ChangeNowUseDeco_NoActionToDo;
        if (playerData.playerDecoDeck?.GetValueOrDefault(DeckIndex) is not { } layout) return Homeland_CantFindTargetDeck;

        // What has no room leaves the layout, or no edit would ever pass again.
        working = [.. layout.DecosInDeck.Where(new HomelandSpace().TryTake).Select(static deco => deco.Clone())];
        floors.Clear();
        placed.Clear();
        deleted.Clear();
        foreach (var floor in working.Where(IsFloor)) floors.TryAdd(floor.Corner, floor);
        working.ForEach(Index);

        foreach (var item in editData)
        {
            foreach (var deco in item.newDecoCombination ?? [])
            {
                if (deco.excel is not { } row) return ChangeNowUseDeco_NoDecoData;
                if (HomeLandDecoTypeExcelManager.Instance.GetDecoLayerFunction(row.Layer) is not { } layer) return ChangeNowUseDeco_NoDecoLayerFunctionData;
                if (!layer.CheckOwnCount(row.DecoID, playerData)) return ChangeNowUseDeco_NotEnoughStock;

                var own = deco.Clone();
                own.PlayerKey = KeyOf(playerData);
                own.DecoDeckKey = DeckIndex;
                Edit(item.editMode, own);
                if (working.Count - deleted.Count > MostPlacements) return ChangeNowUseDeco_OverLapBuilding;
            }
        }
        working.RemoveAll(deleted.Contains);
        return working.TrueForAll(new HomelandSpace().TryTake) ? Success : ChangeNowUseDeco_OverLapBuilding;
    }

    protected override void Apply(PlayerData playerData)
    {
        playerData.playerDecoDeck![DeckIndex].DecosInDeck = working;
        var inUse = playerData.playerNowUsingDecos ??= [];
        inUse.AddRange(working);
        foreach (var (index, deco) in inUse.Index()) deco.playerUsingDecoKey = index;
        if (inUse.Count > MostRecordsInUse) HomelandLayouts.Renumber(playerData);
    }

    private static bool IsFloor(PlayerUsingDecoDBEntity deco) => deco.excel?.Layer == EHomelandDecoLayer.Floor;

    private void Index(PlayerUsingDecoDBEntity deco)
    {
        if (!placed.TryGetValue(deco.playerUsingDecoKey, out var sameKey)) placed[deco.playerUsingDecoKey] = sameKey = [];
        sameKey.Enqueue(deco);
    }

    private void Edit(EHomelandEditMode mode, PlayerUsingDecoDBEntity deco)
    {
        if (mode == EHomelandEditMode.Add)
        {
            if (IsFloor(deco) && !floors.TryAdd(deco.Corner, deco))
            {
                floors[deco.Corner].CloneFromOtherData(deco);
                return;
            }
            working.Add(deco);
            Index(deco);
            return;
        }

        if (!Enum.IsDefined(mode) || placed.GetValueOrDefault(deco.playerUsingDecoKey) is not { Count: > 0 } targets) return;
        var target = targets.Peek();
        if (IsFloor(target)) floors.Remove(target.Corner);
        if (mode == EHomelandEditMode.Delete)
        {
            deleted.Add(targets.Dequeue());
            return;
        }
        target.CloneFromOtherData(deco);
        if (IsFloor(target)) floors.TryAdd(target.Corner, target);
    }
}
