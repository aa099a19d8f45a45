namespace ZarnGame;

/// <summary>Forces the faces of coming throws.</summary>
public class ApplyDiceBuffDA : DisplayActionBase
{
    public int playerIndex = -1;
    public List<DiceBuff> diceBuffs;
    public Queue<DiceBuff> storedQueue = [];

    public ApplyDiceBuffDA(int playerIndex, List<DiceBuff> diceBuffs)
    {
        this.playerIndex = playerIndex;
        this.diceBuffs = diceBuffs;
    }

    public override void Execute(BattleModel model) => throw new NotImplementedException();

    public override void Undo(BattleModel model) => throw new NotImplementedException();

    public override List<BattleHistory> GetDAHistorys() =>
        [new BattleHistory { receiverIndex = playerIndex, showReceiver = true, DAname = GetType().Name }];
}
