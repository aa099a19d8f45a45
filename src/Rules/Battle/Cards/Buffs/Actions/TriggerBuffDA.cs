/*
 * Carries a buff's effect into the battle history as one entry, with the player as the caster. It
 * overrides neither Execute nor Undo, so it adds no change of its own to the model.
 */
namespace ZarnGame;

/// <summary>Records for the history that a buff took effect.</summary>
public class TriggerBuffDA : DisplayActionBase
{
    public int playerIndex = -1;
    public BuffBase triggerBuff;
    public string NPCName = "";
    public bool isPositive;
    public int buffCardID;

    public TriggerBuffDA(int playerIndex, BuffBase buff, int cardId, bool isPositive)
    {
        this.playerIndex = playerIndex;
        triggerBuff = buff;
        buffCardID = cardId;
        this.isPositive = isPositive;
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override List<BattleHistory> GetDAHistorys() =>
    [
        new BattleHistory
        {
            // DAname comes from the runtime type, so a subclass would be logged under its own
            // name.
            casterIndex = playerIndex, showCaster = true, triggerBuff = triggerBuff, buffCardID = buffCardID,
            DAname = GetType().Name,
        },
    ];
}
