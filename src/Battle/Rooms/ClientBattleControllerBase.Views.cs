using Engine;

namespace ZarnGame.Battle;

// The views of what stands on the board. Handlers find, make and remove them here.
public partial class ClientBattleControllerBase
{
    private const int ShownSteps = 6;

    /// <summary>A car throws two dice.</summary>
    private const int MostShownDice = 2;

    /// <summary>By x, then y.</summary>
    public readonly Dictionary<int, Dictionary<int, MapSlotBehavior>> slotBehaTable = [];
    public readonly Dictionary<int, NPCBehaviourBase> npcBehaTable = [];
    public readonly Dictionary<int, NPCBehaviourBase> buildingBehaTable = [];

    /// <summary>What stands beside the track, by its index.</summary>
    public readonly Dictionary<int, SundryBehaviorBase> sundryBehaTable = [];

    /// <summary>The wonders among the map objects.</summary>
    public readonly Dictionary<int, WonderBehavior> wonderBehaTable = [];

    /// <summary>By player index; <c>null</c> for a player whose hero has no figure.</summary>
    public readonly List<BattleCharacter?> playerBehaList = [];
    private readonly List<MapSlotBehavior> stepNumberSlots = [];

    /// <summary>For whom the slots are numbered; -1 for nobody.</summary>
    private int numberedPlayer = -1;

    public BattleCharacter? GetCharacter(int index) => playerBehaList.ElementAtOrDefault(index);

    public MapSlotBehavior? GetDisplaySlot(int x, int y) => slotBehaTable.GetValueOrDefault(x)?.GetValueOrDefault(y);

    public SundryBehaviorBase? getSundry(int index) => sundryBehaTable.GetValueOrDefault(index);

    public WonderBehavior? getWonder(int index) => wonderBehaTable.GetValueOrDefault(index);

    /// <summary>The race is that of this device's player.</summary>
    public bool IsOwnRace(int race) => playerInputs.Values.LastOrDefault(static seat => seat.isSelf)?.ownPlayer.info.belongRace == race;

    public NPCBehaviourBase? createNPC(int x, int y, NPCBase? npcData)
    {
        var view = Create(x, y, npcData, "NPC");
        if (view == null) return null;
        view.SetLayer(x, y, SortingLayerExtension.SORTINGORDER_NPC);
        view.Init();
        return npcBehaTable[npcData!.npcID] = view;
    }

    public NPCBehaviourBase? createBuilding(int x, int y, BuildingBase? buildingData)
    {
        var view = Create(x, y, buildingData, "Building");
        return view == null ? null : buildingBehaTable[buildingData!.npcID] = view;
    }

    public void RemoveNPC(NPCRemoveDA cmd, Action? onFinish) => Remove(npcBehaTable, cmd, cmd.npcId, cmd.removeMehtod, onFinish);

    public void RemoveBuilding(BuildingRemoveDA cmd, Action? onFinish) => Remove(buildingBehaTable, cmd, cmd.npcId, cmd.removeMehtod, onFinish);

    public void NotifyNPC(NPCNotifyDA da, Action? onFinish)
    {
        if (npcBehaTable.TryGetValue(da.npcId, out var view)) view.NotifyNPC(da, onFinish);
    }

    public void createSundry(SundryObjectBase? sundryData)
    {
        if (sundryData == null) throw new DAExecuteExcetion(null, "ClientController: Sundry data null");
        if (sundryBehaTable.ContainsKey(sundryData.index)) throw new DAExecuteExcetion(null, $"Sundry id already exist: {sundryData.index}");
        var view = Copy<SundryBehaviorBase>(StaticDataGetter.LoadBattleSundry, sundryData.GetPrefabName(), transSundry);
        view.SetData(sundryData);
        sundryBehaTable[sundryData.index] = view;
        if (view is not WonderBehavior wonder) return;
        wonder.Object.SetLayerRecursively_Morvia((int)LayerIndex.BattleWonders);
        wonder.SetLayer();
        wonderBehaTable[sundryData.index] = wonder;
    }

    /// <summary>Numbers the slots on which throws would end for the token's player, if this device's player wants to see that.</summary>
    public void CreateStepNumbers(BattleCharacter character)
    {
        var player = character.playerBaseData;
        if (!ClientDataController.Instance.clientLocalData.showDestination || player.currentSlot is not { } here) return;
        DeleteStepNumbers();
        numberedPlayer = player.playerIndex;
        if (player.playerIndex == runtimeModel.currentPlayerIndex && player.buffCarrier.IsFreezeMoving()) return;
        var dice = Math.Min(player.buffCarrier.GetTotalDiceCount(), MostShownDice);
        HashSet<MapSlotCoordinate> reached = [here.GetCoordinate()];
        for (var steps = dice; steps <= ShownSteps * dice; steps++)
        {
            // Behind a fork, both ways go on with the same number. Where several throws end, the lowest counts.
            foreach (var end in WalkForecast.WaysOf(dataModel, player.playerIndex, steps).Select(static way => way[^1].GetCoordinate()).Where(reached.Add))
            {
                if (GetDisplaySlot(end.x, end.y) is not { } slot) continue;
                slot.CreateStepNumber(steps);
                stepNumberSlots.Add(slot);
            }
        }
    }

    /// <summary>Numbers them for the turn's player, who hasn't thrown yet.</summary>
    public void CreateStepNumbers()
    {
        if (runtimeModel.IsBeforeThrow && GetCharacter(runtimeModel.currentPlayerIndex) is { } character) CreateStepNumbers(character);
    }

    /// <summary>Whoever chose another player's throw saw where it leads. From now on the numbers are those of the turn's player again.</summary>
    public void EndNumberingOthers()
    {
        if (numberedPlayer >= 0 && numberedPlayer != runtimeModel.currentPlayerIndex) CreateStepNumbers();
    }

    /// <summary>What was shown may change where a throw ends. The throw may already be queued, so this can't wait until a player is asked.</summary>
    protected override void FetchAfterDisplay()
    {
        if (displayActionQueue.Count == 0 && numberedPlayer >= 0) CreateStepNumbers();
        base.FetchAfterDisplay();
    }

    public void DeleteStepNumbers()
    {
        foreach (var slot in stepNumberSlots) slot.DestoryStepNumber();
        stepNumberSlots.Clear();
        numberedPlayer = -1;
    }

    /// <summary>An empty stage, for the battle that is about to begin.</summary>
    public void ClearObjects()
    {
        ClearMap();
        ClearCharacters();
        ClearNPCs();
        ClearSundry();
        // Rewards may still be on their way to the counters of the screen before.
        DisplayerHandler.Instance.FinishFlights();
        DisplayerHandler.Instance.RemoveAll();
        Clock.TimeScale = 1;
    }

    public void ClearMap()
    {
        DestroyAll(slotBehaTable.Values.SelectMany(static column => column.Values));
        slotBehaTable.Clear();
        stepNumberSlots.Clear();
    }

    public void ClearCharacters()
    {
        DestroyAll(playerBehaList);
        playerBehaList.Clear();
    }

    public void ClearNPCs()
    {
        DestroyAll(npcBehaTable.Values);
        npcBehaTable.Clear();
    }

    public void ClearSundry()
    {
        DestroyAll(sundryBehaTable.Values);
        sundryBehaTable.Clear();
        wonderBehaTable.Clear();
    }

    private NPCBehaviourBase? Create(int x, int y, NPCBase? npc, string kind)
    {
        if (npc == null) throw new DAExecuteExcetion(null, $"ClientController: {kind} data null");
        if (npcBehaTable.ContainsKey(npc.npcID)) throw new DAExecuteExcetion(null, $"NPC id already exist: {npc.npcID}");
        if (transNPC == null) return null;
        var look = DisplayerHandler.LookOf(npc.GetModelName(), BaseCardExcelManager.Instance.GetDataByID(npc.cardId)?.OriginalId);
        var view = Copy<NPCBehaviourBase>(StaticDataGetter.LoadBattleNPC, look, transNPC);
        if (view.GetComponentInChildren<OwnerMark>(includeInactive: true) is { } mark) mark.Show(npc.ownerPlayer, this);
        view.SetRotation(EDirection.Middle);
        view.SetToZarnGamePosition(x, y);
        view.SetData(npc);
        return view;
    }

    private static T Copy<T>(Func<string, SceneObject> load, string template, Transform parent) where T : ZarnGameObject
    {
        SceneObject found;
        try
        {
            found = load(template);
        }
        catch (PrefabNotFoundException)
        {
            throw new DAExecuteExcetion(null, $"prefab is null type={template}");
        }
        if (found.GetComponent<T>() is null) throw new DAExecuteExcetion(null, $"prefab has no behavior type={template}");
        return SceneObject.Instantiate(found, parent).GetComponent<T>()!;
    }

    private static void Remove(Dictionary<int, NPCBehaviourBase> views, DisplayActionBase cmd, int id, ENPCRemoveMethod method, Action? onFinish)
    {
        if (!views.Remove(id, out var view))
        {
            onFinish?.Invoke();
            throw new DAExecuteExcetion(cmd, $"Remove NPC id not exist: {id}");
        }
        if (view == null) throw new DAExecuteExcetion(cmd, $"Remove NPC is null {id}");
        view.RemoveGameObj(method, onFinish);
    }

    private static void DestroyAll(IEnumerable<Component?> views)
    {
        foreach (var view in views)
        {
            if (view != null) EngineObject.Destroy(view.Object);
        }
    }
}
