/*
 * Records that a wonder acted on a player's stop. Running it logs one trigger for each player
 * whose race is receiverIndex, and its history entry shows the wonder as it stood when this action
 * was created.
 */
namespace ZarnGame;

public class TriggerWonderDA : DisplayActionBase
{
    public int casterIndex;
    public int receiverIndex;
    public WonderSundry wonder;
    /// <summary>
    /// These three are copied at construction, since the wonder object can be raised or change
    /// owner before GetDAHistorys reads it.
    /// </summary>
    private readonly EWonderType actedAs;
    private readonly int actedFor;
    private readonly int actedAtLevel;

    public TriggerWonderDA(int casterIndex, int receiverIndex, WonderSundry wonder)
    {
        this.casterIndex = casterIndex;
        this.receiverIndex = receiverIndex;
        this.wonder = wonder;
        actedAs = wonder.wonderType;
        actedFor = wonder.ownRace;
        actedAtLevel = wonder.level;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        foreach (var player in model.players)
            if (player.info.belongRace == receiverIndex) model.Log(ELogType.TriggerWonder, player.playerIndex, 1);
    }

    public override List<BattleHistory> GetDAHistorys() =>
    [
        new BattleHistory { casterIndex = casterIndex, showCaster = true, triggerWonder = wonder.As(actedAs, actedFor, actedAtLevel), DAname = GetType().Name },
    ];
}
