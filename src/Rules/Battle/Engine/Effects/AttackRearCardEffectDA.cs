/*
 * Describes an effect by base name, slot and direction; the constructor replaces the Middle
 * default with its argument.
 */
namespace ZarnGame;

public class AttackRearCardEffectDA : DisplayActionBase
{
    public string effectBaseName;
    public MapGridSlot slot;
    public EDirection direction = EDirection.Middle;

    public AttackRearCardEffectDA(string effectBaseName, MapGridSlot slot, EDirection direction)
    {
        this.effectBaseName = effectBaseName;
        this.slot = slot;
        this.direction = direction;
    }
}
