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
        var copy = CopyWith(static player => player.CopyForAI());
        copy.mapData.FinishCopy();
        copy.InitLogger();
        return copy;
    }

    /// <summary>
    /// A much cheaper copy for one imaginary walk, which touches few slots and hardly any cards: those are copied on
    /// first use. It is only valid as long as this model doesn't change.
    /// </summary>
    public BattleModel CopyLazily() => CopyWith(static player => player.CopyLazily());

    private BattleModel CopyWith(Func<PlayerBase, PlayerBase> copyPlayer)
    {
        var copy = new BattleModel { arenaData = arenaData, modelType = modelType, ISAIUSE = true };
        copy.CopyCounters(this);
        foreach (var player in players) copy.players.Add(copyPlayer(player));
        copy.mapData = mapData.CopyLazily(copy.players);
        for (int i = 0; i < players.Count; i++)
            if (players[i].currentSlot is { } slot) copy.players[i].currentSlot = copy.mapData.getSlot(slot.x, slot.y);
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
