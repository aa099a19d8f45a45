namespace ZarnGame;

public partial class BattleModel
{
    /// <summary>A full copy, for a resumed battle or a preview.</summary>
    public BattleModel(BattleModel source, EBattleModelType modelType)
    {
        this.modelType = modelType;
        CopyCounters(source);
        storeRandomValue = source.storeRandomValue;
        storedRandomValues = source.storedRandomValues;
        unionBossStageID = source.unionBossStageID;
        arenaData = source.arenaData;
        logger = new IngameLogger(source.logger);
        allPastDA = source.allPastDA.ConvertAll(static da => da.SelfCopy());

        // Copied together, so that the copied players refer to the copied slots.
        (mapData, players) = new Board(source.mapData, source.players).Copy();
        if (mapData != null) mapData.modelType = modelType;
        for (int i = 0; i < players.Count; i++)
        {
            players[i].info = source.players[i].info;
            players[i].modelType = modelType;
        }
    }

    private sealed record Board(FullMapData Map, List<PlayerBase> Players);

    /// <summary>The copy for look-aheads. Made very often: only what changes is copied, and by hand.</summary>
    public BattleModel CopyForAI()
    {
        var copy = new BattleModel { arenaData = arenaData, modelType = modelType, ISAIUSE = true, mapData = mapData.CopyForAI() };
        copy.CopyCounters(this);
        copy.players.Capacity = players.Count;
        foreach (var player in players)
        {
            var copied = player.CopyForAI();
            if (player.currentSlot is { } slot) copied.currentSlot = copy.mapData.getSlot(slot.x, slot.y);
            copy.players.Add(copied);
        }
        foreach (var slot in copy.mapData.Slots)
        {
            // A cloned NPC still refers to its owner in the source model.
            if (slot.slotNPC is { ownerPlayer: { } owner } npc) npc.ownerPlayer = copy.players[owner.playerIndex];
        }
        copy.InitLogger();
        return copy;
    }

    private void CopyCounters(BattleModel source)
    {
        currentPlayerIndex = source.currentPlayerIndex;
        modelState = source.modelState;
        turnCount = source.turnCount;
        nextNPCID = source.nextNPCID;
        nextBuildingID = source.nextBuildingID;
        allPointRules = source.allPointRules;
        if (source.playerIndexPointDic != null) playerIndexPointDic = new(source.playerIndexPointDic);
    }
}
