/*
 * Names an effect by the same pair that PutEffectOnSlotDA stores.
 */
namespace ZarnGame;

public class RemoveEffectOnSlotDA : DisplayActionBase
{
    public string effectName;
    public int index;

    public RemoveEffectOnSlotDA(string effectName, int index)
    {
        this.effectName = effectName;
        this.index = index;
    }
}
