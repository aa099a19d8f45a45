/*
 * Passes a list of values to one carried buff and can undo the change. Execute clones the buff
 * before ModifySelf changes it, and Undo stores the clone under the same id.
 */
namespace ZarnGame;

public class ModifyBuffDA : DisplayActionBase
{
    public int playerIndex = -1;
    public int buffId = -1;
    public AbilityBuffBase? buff;
    public AbilityBuffBase? storedBuff;
    public List<float> value;

    public ModifyBuffDA(int playerIndex, int buffId, List<float> values, AbilityBuffBase? buff)
    {
        this.playerIndex = playerIndex;
        this.buffId = buffId;
        value = values;
        this.buff = buff;
    }

    /// <summary>Does nothing if an earlier action of the same list killed the holder and removed their buffs.</summary>
    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, playerIndex);
        // Cleared first, so that after a skipped run Undo doesn't restore a clone from an earlier
        // Execute.
        storedBuff = null;
        // Both conditions are needed to skip: for a player who still has a slot, a missing buff
        // goes on to FindBuff.
        if (player.currentSlot == null && !player.buffCarrier.buffDictionary.ContainsKey(buffId)) return;
        buff = this.FindBuff(player, buffId);
        storedBuff = buff.Clone();
        buff.ModifySelf(value);
    }

    public override void Undo(BattleModel model)
    {
        if (storedBuff != null) model.players[playerIndex].buffCarrier.buffDictionary[buffId] = storedBuff;
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, buff ID = {buffId}, buff = {buff}]";
}
