/*
 * Passes a value to the model's statistics log, after making sure that the player exists;
 * otherwise it throws DAExecuteExcetion and logs nothing.
 */
namespace ZarnGame;

/// <summary>Adds to one of a player's statistics.</summary>
public class ModifyELogTypeDA : DisplayActionBase
{
    public int playerIndex;
    public ELogType logType;
    public int value;

    public ModifyELogTypeDA(int playerIndex, ELogType logType, int value)
    {
        this.playerIndex = playerIndex;
        this.logType = logType;
        this.value = value;
    }

    public override void Execute(BattleModel model)
    {
        if (model.getPlayer(playerIndex) == null) throw new DAExecuteExcetion(this, "PlayerIndex Not exist");
        model.Log(logType, playerIndex, value);
    }
}
