/*
 * Takes one buff off a player by its id and can give it back. Execute clones the buff before
 * RemoveBuff runs, so that Undo has its state from before the removal.
 */
namespace ZarnGame;

public class RemoveBuffDA : DisplayActionBase
{
    public int playerIndex = -1;
    public int buffId = -1;
    public AbilityBuffBase? buff;
    public AbilityBuffBase? storedBuff;

    public RemoveBuffDA(int playerIndex, int buffId)
    {
        this.playerIndex = playerIndex;
        this.buffId = buffId;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, playerIndex);
        buff = this.FindBuff(player, buffId);
        storedBuff = buff.Clone();
        player.buffCarrier.RemoveBuff(buffId);
    }

    /// <summary>
    /// The clone comes back under the old id; it is not the object that buff refers to.
    /// </summary>
    public override void Undo(BattleModel model) => model.players[playerIndex].buffCarrier.buffDictionary[buffId] = storedBuff!;

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, buff ID = {buffId}, buff = {buff}]";
}
