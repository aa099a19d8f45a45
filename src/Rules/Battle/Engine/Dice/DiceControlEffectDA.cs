/*
 * Pairs a dice number with its receiver; a shallow copy is enough for these two plain integers.
 */
namespace ZarnGame;

public class DiceControlEffectDA : DisplayActionBase
{
    public int diceNum;
    public int receiverIndex;

    public DiceControlEffectDA(int diceNum, int receiverIndex)
    {
        this.diceNum = diceNum;
        this.receiverIndex = receiverIndex;
    }

    public override DisplayActionBase SelfCopy() => ShallowCopy();
}
