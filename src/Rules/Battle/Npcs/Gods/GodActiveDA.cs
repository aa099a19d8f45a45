/*
 * Announces that a spirit acts; GodBuffBase.Strike puts it just before the heal or damage itself.
 * Execute looks up the player and writes a log entry, while the spirit's effect is left to the
 * actions that follow.
 */
namespace ZarnGame;

/// <summary>Shows a player's spirit acting.</summary>
public class GodActiveDA : DisplayActionBase
{
    public int playerIndex = -1;
    public int buffId = -1;
    public AbilityBuffBase buff;

    public GodActiveDA(int playerIndex, int buffId, AbilityBuffBase buff)
    {
        this.playerIndex = playerIndex;
        this.buffId = buffId;
        this.buff = buff;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        this.FindPlayer(model, playerIndex);
        model.Log(ELogType.GodActive, playerIndex, 1);
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    /// <summary>
    /// The buff must be set, since its BuffType is read here.
    /// </summary>
    public override string GetDALog() =>
        base.GetDALog() +
        $"[player = {playerIndex}, buffId = {buffId}, buff = {buff}, buff Type = {buff.BuffType}]; subDA [{SubActionLogs()}]";

    /// <summary>
    /// The holder is entered as the caster, even if another player cast the spirit.
    /// </summary>
    public override List<BattleHistory> GetDAHistorys() =>
        [new BattleHistory { casterIndex = playerIndex, triggerBuff = buff, showReceiver = true, DAname = GetType().Name }];
}
