namespace ZarnGame;

/// <summary>The only way in which mana changes.</summary>
public class ModifyManaDA : DisplayActionBase
{
    public bool IsAntiRob;
    public int playerIndex;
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

    public override void PrepareSubActions(BattleModel model) => throw new NotImplementedException();

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override string GetDALog() => base.GetDALog() + $"[player = {playerIndex}, Value = {displayManaValue}]";

    public override List<BattleHistory> GetDAHistorys() => manaSource == EModifyManaSourceType.StepOnWonder
        ? [new BattleHistory { receiverIndex = playerIndex, showReceiver = true, DAname = GetType().Name }]
        : [];
}
