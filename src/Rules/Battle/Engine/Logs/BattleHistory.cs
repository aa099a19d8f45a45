namespace ZarnGame;

/// <summary>One row of the history that players can read during a battle.</summary>
public class BattleHistory
{
    public int casterIndex = -1;
    public PlayerBase? caster;
    public bool showCaster;
    public int receiverIndex = -1;
    public PlayerBase? receiver;
    public bool showReceiver;
    public BuffBase? triggerBuff;
    public int buffCardID = -1;
    public NPCBase? triggerNPC;
    public AbstractZarnCardBase? use_card;
    public AbstractZarnCardBase? skill;
    public AbstractZarnCardBase? get_card;
    public int slot_x = -1;
    public int slot_y = -1;
    public MapGridSlot? slot;
    public bool showSlot;
    public DamageData? damage;
    /// <summary>How much life the damage or heal has changed; a last hit can be stronger than that.</summary>
    public int life;
    public int turn;
    public bool isAdd = true;
    /// <summary>The row clears the history.</summary>
    public bool isClear;
    public WonderSundry? triggerWonder;
    /// <summary>What the wonder was before a change.</summary>
    public WonderSundry? wonderBefore;
    /// <summary>A detail of the row before it.</summary>
    public bool isSub;
    /// <summary>How many hits the row is nested in: 1 for a reaction to a hit, 2 for a reaction to what that reaction did.</summary>
    public int reactionDepth;
    public string DAname = "";
    /// <summary>A copy, made to show a description again.</summary>
    public bool isRecoverDecribe;
    public string specialCase = "";

    public BattleHistory Clone()
    {
        var copy = (BattleHistory)MemberwiseClone();
        copy.triggerWonder = (WonderSundry?)triggerWonder?.Clone();
        copy.isRecoverDecribe = true;
        copy.DAname = "";
        copy.specialCase = "";
        return copy;
    }
}
