/*
 * Turns an NPC's effect on a player into one history entry and does not override Execute. The NPC
 * is given either as an object or by name, and the other field keeps its default.
 */
namespace ZarnGame;

/// <summary>Records for the history that an NPC acted on a player.</summary>
public class TriggerNPCDA : DisplayActionBase
{
    public int playerIndex;
    public NPCBase? triggerNPC;
    public string NPCName = "";
    public bool isPositive;

    public TriggerNPCDA(int playerIndex, NPCBase npc, bool isPositive)
    {
        this.playerIndex = playerIndex;
        triggerNPC = npc;
        this.isPositive = isPositive;
    }

    public TriggerNPCDA(int playerIndex, string npcName, bool isPositive)
    {
        this.playerIndex = playerIndex;
        NPCName = npcName;
        this.isPositive = isPositive;
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override List<BattleHistory> GetDAHistorys() =>
    [
        new BattleHistory
        {
            // For player 2, a positive trigger gives caster 2 and receiver -1, a negative one
            // gives 2 for both.
            casterIndex = playerIndex, triggerNPC = triggerNPC, specialCase = NPCName,
            receiverIndex = isPositive ? -1 : playerIndex, showReceiver = true, DAname = GetType().Name,
        },
    ];
}
