/*
 * Gives a player a blessing and remembers the one it replaces, so that Undo can put it back.
 * Execute must come first, because blessBefore is filled only there.
 */
namespace ZarnGame;

public class ApplyBlessDA : DisplayActionBase
{
    public int playerIndex = -1;
    public string blessId = "";
    public BlessBase bless;
    public BlessBase? blessBefore;

    public ApplyBlessDA(int playerIndex, string blessId, BlessBase bless)
    {
        this.playerIndex = playerIndex;
        this.blessId = blessId;
        this.bless = bless;
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, playerIndex);
        blessBefore = player.bless;
        // The instance itself is stored, not a clone, so each model that executes this action
        // refers to the same blessing.
        player.bless = bless;
        bless.SetOwner(playerIndex);
    }

    public override void Undo(BattleModel model) => model.players[playerIndex].bless = blessBefore;

    public override DisplayActionBase SelfCopy() => ShallowCopy();

    public override string GetDALog() => SubActionLogs() + base.GetDALog() + $"[player = {playerIndex}, blessID = {blessId}]";
}
