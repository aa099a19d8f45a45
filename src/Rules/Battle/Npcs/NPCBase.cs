namespace ZarnGame;

/// <summary>
/// A rule object that stands on one slot. Its hooks return the actions that change the model; they change nothing
/// but the NPC itself.
/// </summary>
public abstract class NPCBase
{
    /// <summary>The player who placed it; <c>null</c> for NPCs of the map and of slot effects.</summary>
    public PlayerBase? ownerPlayer;
    public int level = 1;
    public int npcID;
    /// <summary>The card that placed it, whose name it has for the players; 0 for others.</summary>
    public int cardId;
    /// <summary>Turns left to live; means something only for life-limited NPCs.</summary>
    public int aliveTurns;
    /// <summary>
    /// Set when a hook produces the removal, so that later hooks of the same pass skip the NPC. The slot is emptied
    /// when the removal is applied.
    /// </summary>
    public bool hasRemoved;
    public EBattleModelType modelType;

    public override string ToString() => $"[npcType = {npcType}, npcID = {npcID}]";

    public virtual bool liveLimitTurn => true;

    public virtual ENPCType npcType => ENPCType.Other;

    /// <summary>Called once, when owner and level are known.</summary>
    public virtual void init() { }

    /// <param name="ownerPlayerId">The player whose turn starts; -1 at the start of a round.</param>
    public virtual List<DisplayActionBase>? OnTurnStart(MapGridSlot currentSlot, BattleModel model, int ownerPlayerId) =>
        CountDown(currentSlot, ownerPlayerId);

    private List<DisplayActionBase> CountDown(MapGridSlot currentSlot, int ownerPlayerId)
    {
        if (hasRemoved) return [];
        var notice = new NPCNotifyDA(npcID, this, ENPCNotifyType.TurnStart, withTrigger: false);
        // An NPC without owner, or whose owner is dead, ages once per round.
        var agesWith = ownerPlayer is { status: not EPlayerStatus.Death } owner ? owner.playerIndex : -1;
        if (!liveLimitTurn || agesWith != ownerPlayerId) return [notice];
        aliveTurns--;
        return [notice, new NPCModifyDA(currentSlot.x, currentSlot.y, aliveTurns)];
    }

    public virtual List<DisplayActionBase>? OnTurnStartLate(MapGridSlot currentSlot, BattleModel model, int ownerPlayerId) => null;

    public virtual List<DisplayActionBase>? OnPlayerMoveThrough(PlayerBase player, BattleModel model) => null;

    public virtual List<DisplayActionBase>? OnPlayerStayTriggerGrid(PlayerBase player, BattleModel model) => null;

    public virtual List<DisplayActionBase>? OnPlayerStayTriggerNPC(PlayerBase player, BattleModel model) => null;

    public virtual List<DisplayActionBase>? OnNPCClear(MapGridSlot currentSlot, BattleModel model) =>
        Leave(currentSlot, ENPCRemoveMethod.Clear);

    public virtual List<DisplayActionBase>? OnNPCExplosion(MapGridSlot currentSlot, BattleModel model) =>
        Leave(currentSlot, ENPCRemoveMethod.Explosion);

    /// <summary>Counts down at a turn start and removes the NPC when its turns are over.</summary>
    protected List<DisplayActionBase>? CountDownOrClear(MapGridSlot currentSlot, BattleModel model, int ownerPlayerId)
    {
        var countdown = CountDown(currentSlot, ownerPlayerId);
        return aliveTurns < 1 ? OnNPCClear(currentSlot, model) : countdown;
    }

    /// <summary>Removes the NPC once, even if several hooks of one pass ask for it.</summary>
    protected List<DisplayActionBase> Leave(MapGridSlot currentSlot, ENPCRemoveMethod method)
    {
        if (hasRemoved) return [];
        hasRemoved = true;
        return [Removal(currentSlot, method)];
    }

    protected virtual DisplayActionBase Removal(MapGridSlot currentSlot, ENPCRemoveMethod method) =>
        new NPCRemoveDA(currentSlot.x, currentSlot.y, npcID, method);

    /// <summary>The name of the display model.</summary>
    public virtual string GetModelName() => GetType().Name;

    public virtual NPCBase Clone() => (NPCBase)MemberwiseClone();

    public virtual string GetRealDesc(string template) => template;

    public virtual void EditValue(float[] values) { }

    public bool GetIsNpcLiveLimited => liveLimitTurn;

    public ENPCType GetNPCType() => npcType;

    /// <summary>A new card at the player's level.</summary>
    protected static AbstractZarnCardBase GetCardByID(int cardId, PlayerBase player) => player.GetPlayerCardByID(cardId);

    public static bool IsBombNPC(ENPCType type) =>
        type is ENPCType.BasicBomb or ENPCType.BombSuper or ENPCType.BombThrower or ENPCType.GravityBomb;
}
