/*
 * Turns a throw into steps to walk. Execute uses up one waiting dice buff and sets remainStep to
 * the sum of the dice; Undo puts both back. Execute acts on the current player but Undo on
 * playerIndex, so both must mean the same player.
 */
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

    public override void Execute(BattleModel model)
    {
        base.Execute(model);
        var thrower = model.getCurrentPlayer()!;
        storedStep = thrower.remainStep;
        // Kept so that Undo can return it; null when none was waiting.
        diceBuff = thrower.diceBuffQueue.Count > 0 ? thrower.diceBuffQueue.Dequeue() : null;
        // Dice of 2 and 5 give 7 steps, logged as odd; an empty list gives 0.
        thrower.remainStep = GetTotalDiceCount();
        // A frozen player doesn't throw.
        if (thrower.remainStep > 0) model.Log(thrower.remainStep % 2 == 0 ? ELogType.RollEvenStep : ELogType.RollOddStep, playerIndex, 1);
    }

    public override void Undo(BattleModel model)
    {
        var thrower = model.players[playerIndex];
        thrower.remainStep = storedStep;
        // A queue can't take an item at its front, so it is rebuilt with the buff first.
        if (diceBuff != null) thrower.diceBuffQueue = new([diceBuff, .. thrower.diceBuffQueue]);
    }

    public override string GetDALog() => base.GetDALog() + $"[DiceValue = {string.Join(",", diceList)}]";

    public int GetTotalDiceCount() => diceList.Sum();
}
