/*
 * Counts one carried buff down by a turn and can take that back. Execute finds the buff by id,
 * clones it and then counts down the carried object; Undo puts the clone in its place.
 */
namespace ZarnGame;

public class BuffTurnCountDownDA : DisplayActionBase
{
    public int playerIndex = -1;
    public int buffId = -1;
    public bool isRemovedBuff;
    public AbilityBuffBase? buff;
    public AbilityBuffBase? storedBuff;

    public BuffTurnCountDownDA(int playerIndex, int buffId, AbilityBuffBase? buff)
    {
        this.playerIndex = playerIndex;
        this.buffId = buffId;
        this.buff = buff;
    }

    /// <summary>Does nothing when an earlier action of the same list removed the buff.</summary>
    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        if (!this.FindPlayer(model, playerIndex).buffCarrier.buffDictionary.TryGetValue(buffId, out var carried)) return;
        buff = carried;
        // Cloned before the countdown, so that Undo gets the earlier state.
        storedBuff = carried.Clone();
        carried.TurnCountDown();
    }

    public override void Undo(BattleModel model)
    {
        var buffs = model.players[playerIndex].buffCarrier.buffDictionary;
        // After an Execute that found nothing, storedBuff is null and the missing key keeps it out
        // of the dictionary.
        if (buffs.ContainsKey(buffId)) buffs[buffId] = storedBuff!;
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, buffID = {buffId}]";
}
