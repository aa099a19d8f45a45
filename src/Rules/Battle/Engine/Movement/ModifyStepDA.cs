/*
 * Changes how many steps a player has left, and remembers the old number so that the change can be
 * undone.
 */
namespace ZarnGame;

public class ModifyStepDA : DisplayActionBase
{
    public int playerIndex = -1;
    public int step;
    /// <summary>
    /// True adds step to what is left, false replaces it.
    /// </summary>
    public bool offsetOrSet;
    public int storedStep;

    public ModifyStepDA(int playerIndex, int step, bool offsetOrSet)
    {
        this.playerIndex = playerIndex;
        this.step = step;
        this.offsetOrSet = offsetOrSet;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, playerIndex);
        storedStep = player.remainStep;
        // Never goes below zero: 3 steps left with an offset of -5 give 0. Undo therefore puts
        // back the stored number, since subtracting the offset again would give 5.
        player.remainStep = Math.Max(0, offsetOrSet ? storedStep + step : step);
        model.Log(ELogType.ModifyStep, playerIndex, 1);
    }

    public override void Undo(BattleModel model) => model.players[playerIndex].remainStep = storedStep;

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, step = {step}]";

    public override List<BattleHistory> GetDAHistorys() =>
        [new BattleHistory { receiverIndex = playerIndex, showReceiver = true, DAname = GetType().Name }];
}
