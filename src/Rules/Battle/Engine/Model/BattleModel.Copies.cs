namespace ZarnGame;

public partial class BattleModel
{
    /// <summary>A full copy, for a resumed battle or a preview.</summary>
    public BattleModel(BattleModel source, EBattleModelType modelType)
    {
        npcIDLock = new();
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
        for (var i = 0; i < players.Count; i++)
        {
            players[i].info = source.players[i].info;
            players[i].modelType = modelType;
        }
    }

    /// <summary>A copy for one imaginary walk keeps none, and remembers only what such a walk asks for.</summary>
    private readonly bool m_keepsHistory = true;

    private sealed record Board(FullMapData Map, List<PlayerBase> Players);

    /// <summary>A copy for an AI. It uses the original's lock, which costs less than one of its own.</summary>
    private BattleModel(BattleModel source, bool isLazy, bool keepsHistory)
    {
        arenaData = source.arenaData;
        modelType = source.modelType;
        ISAIUSE = true;
        npcIDLock = source.npcIDLock;
        m_keepsHistory = keepsHistory;
        CopyCounters(source);
        players.Capacity = source.players.Count;
        foreach (var player in source.players) players.Add(isLazy ? player.CopyLazily() : player.CopyForAI());
        mapData = source.mapData.CopyLazily(players);
        for (var i = 0; i < players.Count; i++)
            if (source.players[i].currentSlot is { } slot) players[i].currentSlot = mapData.getSlot(slot.x, slot.y);
    }

    /// <summary>The copy for look-aheads. Made very often: only what changes is copied, and by hand.</summary>
    public BattleModel CopyForAI()
    {
        var copy = new BattleModel(this, isLazy: false, keepsHistory: true);
        copy.mapData.FinishCopy();
        return copy;
    }

    /// <summary>Without the secrets of rivals: nobody may plan for them, or be warned of them.</summary>
    public BattleModel CopyAsSeenBy(int player)
    {
        var copy = CopyForAI();
        foreach (var rival in copy.getEnemyPlayer(player))
        {
            var buffs = rival.buffCarrier.buffDictionary;
            foreach (var (id, _) in buffs.Where(static buff => buff.Value is SecretBuffBase).ToList()) buffs.Remove(id);
        }
        return copy;
    }

    /// <summary>
    /// A much cheaper copy for one imaginary walk, which touches few slots and hardly any cards: those are copied on
    /// first use. It is only valid as long as this model doesn't change.
    /// </summary>
    public BattleModel CopyLazily() => new(this, isLazy: true, keepsHistory: false);

    /// <summary>The same for playing on: its actions can ask what has happened since.</summary>
    public BattleModel CopyLazilyToPlayOn() => new(this, isLazy: true, keepsHistory: true);

    private void CopyCounters(BattleModel source)
    {
        currentPlayerIndex = source.currentPlayerIndex;
        modelState = source.modelState;
        turnCount = source.turnCount;
        nextNPCID = source.nextNPCID;
        nextBuildingID = source.nextBuildingID;
        allPointRules = source.allPointRules;
        m_imaginesThrow = source.m_imaginesThrow;
        if (source.playerIndexPointDic != null) playerIndexPointDic = new(source.playerIndexPointDic);
    }
}
