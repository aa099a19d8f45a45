/*
 * Changes a player's mana in two stages. PrepareSubActions lets the player's buffs react to a
 * gain, then Execute saves the old mana and applies the change. Undo writes the saved mana back.
 */
namespace ZarnGame;

/// <summary>The only way in which mana changes.</summary>
public class ModifyManaDA : DisplayActionBase
{
    public bool IsAntiRob;
    public int playerIndex;
    /// <summary>
    /// The requested change until Execute, then the value that ModifyMana returned, so logs read
    /// afterwards show the latter.
    /// </summary>
    public int displayManaValue;
    public bool useSound;
    public bool shouldLog;
    public bool showUI = true;
    public EModifyManaSourceType manaSource;
    public int storedMana;

    public ModifyManaDA(
        int playerIndex, int manaValue, EModifyManaSourceType manaSource, bool useSound, bool shouldLog, bool showUI)
    {
        this.playerIndex = playerIndex;
        displayManaValue = manaValue;
        this.manaSource = manaSource;
        this.useSound = useSound;
        this.shouldLog = shouldLog;
        this.showUI = showUI;
    }

    public override void PrepareSubActions(BattleModel model)
    {
        base.PrepareSubActions(model);
        var player = this.FindPlayer(model, playerIndex);
        // Zero or a loss adds no reactions.
        if (displayManaValue > 0) AddSubActions(player.buffCarrier.OnGetMana(this, model));
    }

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var player = this.FindPlayer(model, playerIndex);
        // Must be read before ModifyMana, or Undo would restore the changed amount.
        storedMana = player.currentMana;
        displayManaValue = player.ModifyMana(displayManaValue);
        // Logged without its sign: a change of -3 counts as 3 points.
        if (shouldLog) model.Log(ELogType.PointsSpent, playerIndex, Math.Abs(displayManaValue));
    }

    public override void Undo(BattleModel model) => model.players[playerIndex].currentMana = storedMana;

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, Value = {displayManaValue}]";

    public override List<BattleHistory> GetDAHistorys() => manaSource == EModifyManaSourceType.StepOnWonder
        ? [new BattleHistory { receiverIndex = playerIndex, showReceiver = true, DAname = GetType().Name }]
        : [];
}
