namespace ZarnGame;

public class RollDiceDA : DisplayActionBase
{
    public int playerIndex;
    public List<int> diceList;
    public bool isLockByBuff;
    public DiceBuff? diceBuff;
    public bool isForceByServer;
    public int storedStep;

    public RollDiceDA(int playerIndex, List<int> diceList, bool isLockByBuff)
    {
        this.playerIndex = playerIndex;
        this.diceList = diceList;
        this.isLockByBuff = isLockByBuff;
    }

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override string GetDALog() => base.GetDALog() + $"[DiceValue = {string.Join(",", diceList)}]";

    public int GetTotalDiceCount() => diceList.Sum();
}
